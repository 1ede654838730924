/*
 * Draws the illustration from shared pieces on a 280 by 220 scene, placed in the room the caller
 * gives. SVG paints in order, so the card must come before the person, lines and badge that lie on
 * it.
 */
import { Rect } from 'react-native-svg';
import { Person } from '@/ui/illustrations/pieces/Person';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Backdrop, Scene, Sparkle } from '@/ui/illustrations/pieces/Scene';
import { TickBadge } from '@/ui/illustrations/pieces/signs';

/** A customer's card with a tick. */
export function AccountPicture(room: { width: number; height: number }) {
  // The card and both lines share the centre x = 140: 70 + 140 / 2, 92 + 96 / 2 and 108 + 64 / 2.
  const colors = usePictureColors();
  return (
    <Scene {...room} size={[280, 220]}>
      <Backdrop />
      <Rect x={70} y={42} width={140} height={136} rx={14} fill={colors.white} />
      <Person x={140} y={140} scale={0.9} hair="bun" shirt={colors.main} />
      <Rect x={92} y={150} width={96} height={7} rx={3.5} fill={colors.soft} />
      <Rect x={108} y={163} width={64} height={6} rx={3} fill={colors.light} />
      <TickBadge x={206} y={48} size={44} />
      <Sparkle x={48} y={64} size={18} color={colors.soft} />
      <Sparkle x={234} y={118} size={14} color={colors.soft} />
    </Scene>
  );
}
