/*
 * Draws an old phone, a larger new one with a tick, an arrow between them and three sparkles. The
 * width and height go to `Scene`, and `system` reaches only the new phone.
 */
import { Ellipse, Path } from 'react-native-svg';
import { OldPhone, Phone } from '../pieces/devices';
import { usePictureColors } from '../pieces/pictureColors';
import { Backdrop, Scene, Sparkle } from '../pieces/Scene';
import { TickBadge } from '../pieces/signs';
import type { WelcomePictureProps } from './welcomePicture';

/** An old phone that hands over to a shining new one. */
export function Upgrade({ system, ...room }: WelcomePictureProps) {
  // The arrow is one path: its curve runs from (86, 62) to (134, 38), then the pen lifts to (124,
  // 27) and draws the head. Moving a phone means changing these numbers too.
  const colors = usePictureColors();
  return (
    <Scene {...room}>
      <Backdrop />
      <Ellipse cx={138} cy={186} rx={80} ry={7} fill={colors.light} />
      <OldPhone x={56} y={74} />
      <Phone x={146} y={26} width={78} system={system} screen={colors.main}>
        <Path d="M3.5 118 74.5 52v34L3.5 152Z" fill={colors.white} opacity={0.16} />
        <TickBadge x={39} y={74} size={36} color={colors.deep} />
      </Phone>
      <Path
        d="M86 62c6-22 26-32 48-24m-10-11 11 11-13 9"
        stroke={colors.main}
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Sparkle x={240} y={82} size={20} color={colors.soft} />
      <Sparkle x={130} y={92} size={14} color={colors.soft} />
      <Sparkle x={244} y={112} size={12} color={colors.soft} />
    </Scene>
  );
}
