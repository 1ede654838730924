/*
 * Draws a tilted phone and, over it, a speech bubble whose tail ends on the phone, with a person
 * inside.
 */
import { Path, Rect } from 'react-native-svg';
import { Phone } from '../pieces/devices';
import { Person } from '../pieces/Person';
import { usePictureColors } from '../pieces/pictureColors';
import { Backdrop, Scene } from '../pieces/Scene';
import type { WelcomePictureProps } from './welcomePicture';

/** An analyst with a headset in a speech bubble that comes out of a phone. */
export function LiveHelp({ system, ...room }: WelcomePictureProps) {
  const colors = usePictureColors();
  // The bubble spans 120 to 248 across and ends at y 140, so the person at (184, 140) is centred
  // and cut off by its lower edge. The bun reaches up to 140 - 109 = 31, just under the bubble's
  // top at 24.
  return (
    <Scene {...room}>
      <Backdrop />
      <Phone x={46} y={42} width={72} tilt={-7} system={system}>
        <Rect x={10} y={26} width={36} height={16} rx={8} fill={colors.light} />
        <Rect x={26} y={48} width={36} height={16} rx={8} fill={colors.soft} />
        <Rect x={10} y={70} width={28} height={16} rx={8} fill={colors.light} />
        <Rect x={10} y={122} width={52} height={12} rx={6} fill={colors.pale} />
      </Phone>
      <Path
        d="M142 24h84a22 22 0 0 1 22 22v72a22 22 0 0 1-22 22h-84c-10 0-18 12-36 14 8-8 12-20 14-34V46a22 22 0 0 1 22-22Z"
        fill={colors.light}
      />
      <Person x={184} y={140} hair="bun" shirt={colors.main} hasDeepSkin hasHeadset />
    </Scene>
  );
}
