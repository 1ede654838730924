import { useCallback, useEffect, useReducer, useState } from 'react';
import { useTimeout } from '@/services/helpers/useTimeout';
import { useAppStateAndFocused } from '../navigation/useAppStateAndFocused';

/** Milliseconds without a touch after which nobody seems to be about to press anything. */
const rest = 2000;
/** Milliseconds that a user needs to see what has changed, before a finger can aim at it. */
const glance = 500;

const count = (sum: number, by: number) => sum + by;

/**
 * Keeps a screen still while it is in use. What waits in the queue may move it while it is out of sight, just after the
 * user has come back, and when it has been left alone for a while; a tap that was on its way then presses nothing.
 */
export function useStillness(isShown: boolean) {
  const { appState, focused } = useAppStateAndFocused();
  const isInSight = focused && appState === 'active';
  const [state, setState] = useState<'still' | 'away' | 'moving'>('still');
  if (!isInSight && state !== 'away') setState('away');
  useTimeout(isInSight && state !== 'still', glance, () => setState('still'));

  const [touches, addTouch] = useReducer(count, 0);
  const [isLeftAlone, setLeftAlone] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each touch begins the rest anew
  useEffect(() => {
    setLeftAlone(false);
    if (!isShown || !isInSight) return undefined;
    const timer = setTimeout(() => setLeftAlone(true), rest);
    return () => clearTimeout(timer);
  }, [isShown, isInSight, touches]);

  const [queued, addQueued] = useReducer(count, 0);
  const queue = useCallback(() => {
    addQueued(1);
    return () => addQueued(-1);
  }, []);
  if (queued > 0 && isLeftAlone && state === 'still') {
    setState('moving');
    // The next late part waits for a rest of its own: a tap that this one has kept off is made again now.
    addTouch(1);
  }

  const onTouch = () => {
    addTouch(1);
    return false;
  };
  return { isStill: state === 'still', isMoving: state === 'moving', queue, onTouch };
}
