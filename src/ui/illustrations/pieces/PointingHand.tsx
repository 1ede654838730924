/*
 * Draws a hand with one finger stretched out. The fingertip is at the origin and everything else
 * hangs below it, mostly to the left, down to the sleeve's end at y 154.
 */
import { G, Path, Rect } from 'react-native-svg';
import { usePictureColors } from './pictureColors';

/** Points up; the place is that of the fingertip. */
export function PointingHand({ x, y }: { x: number; y: number }) {
  const colors = usePictureColors();
  // The order makes the grip: folded fingers cover the palm, their creases cover the fingers, and
  // the thumb lies across both. The cuff comes last, as it hides the end of the wrist at y 102.
  return (
    <G transform={`translate(${x} ${y})`}>
      <Path d="M-38 44H7v28c0 8-5 12-7 20v10h-30V92c-4-8-8-12-8-22Z" fill={colors.skin} />
      <Rect x={-7} width={14} height={56} rx={7} fill={colors.skin} />
      <Path d="M-3.5 9V7a3.5 3.5 0 0 1 7 0v2Z" fill={colors.white} opacity={0.55} />
      <Rect x={-40} y={37} width={12} height={26} rx={6} fill={colors.skin} />
      <Rect x={-29} y={33} width={12} height={26} rx={6} fill={colors.skin} />
      <Rect x={-18} y={32} width={12} height={26} rx={6} fill={colors.skin} />
      <Path
        d="M-28.5 42v14M-17.5 40v15M-6.5 40v15"
        stroke={colors.skinShade}
        strokeWidth={1.5}
        strokeLinecap="round"
      />
      <Path
        d="M-30 62C-20 54-6 55 4 64"
        stroke={colors.skin}
        strokeWidth={12}
        strokeLinecap="round"
        fill="none"
      />
      <Path
        d="M-30 69c9-7 22-7 31 1"
        stroke={colors.skinShade}
        strokeWidth={1.5}
        strokeLinecap="round"
        fill="none"
      />
      <Path d="M-34 104H4l5 50h-48Z" fill={colors.deep} />
      <Rect x={-39} y={95} width={48} height={13} rx={6.5} fill={colors.main} />
    </G>
  );
}
