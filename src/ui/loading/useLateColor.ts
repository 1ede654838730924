import { useHasElapsed } from '@/services/helpers/useTimeout';

/**
 * The colour of a loader, which keeps its place from the start: what comes within a blink comes without one, since a
 * loader that flashes by looks like a fault.
 */
export const useLateColor = <Color extends string | undefined>(color: Color): Color | 'transparent' =>
  useHasElapsed(300) ? color : 'transparent';
