/*
 * Holds three pictures that share one build: backdrop, subject, then a notification across it. The
 * sign in each notification sits at (0, 0), since the notification has already moved the origin to
 * the middle of its round badge, and is white to show on it. The two phones are given no system
 * and so take the default of `Phone`.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import type { Drawing } from '../drawings';
import { Phone } from '../pieces/devices';
import { Notification } from '../pieces/Notification';
import { usePictureColors } from '../pieces/pictureColors';
import { Backdrop, Scene, Sparkle } from '../pieces/Scene';
import { ArrowUp, Bell, Headset, PlayButton, TickBadge, Wifi } from '../pieces/signs';

/** A house with connected devices, and word from the people who look after them. */
export const HomeNotification: Drawing = (room) => {
  const colors = usePictureColors();
  // The house is drawn in larger numbers and then shrunk. The shift keeps it in place: its middle
  // of 140 becomes 17 + 0.88 * 140 = 140.2, and its floor of 190 becomes 190.2, on the ellipse.
  // The notification's shadow ends at y 76, right above the roof's peak at about 77.6, so neither
  // has room to move towards the other.
  return (
    <Scene {...room}>
      <Backdrop />
      <Ellipse cx={140} cy={190.5} rx={68} ry={5.5} fill={colors.light} />
      <G transform="translate(17 23) scale(0.88)">
        <Rect x={176} y={84} width={16} height={34} rx={3} fill={colors.deep} />
        <Path d="M80 116 140 70l60 46v70a4 4 0 0 1-4 4H84a4 4 0 0 1-4-4Z" fill={colors.white} />
        <Path
          d="m68 124 72-56 72 56"
          stroke={colors.main}
          strokeWidth={12}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
        <Wifi x={140} y={110} size={26} />
        <Rect x={92} y={134} width={46} height={31} rx={4} fill={colors.ink} />
        <Rect x={95.5} y={137.5} width={39} height={24} rx={1.5} fill={colors.soft} />
        <PlayButton x={115} y={149.5} size={13} color={colors.deep} />
        <Path d="M92 172h46v14a4 4 0 0 1-4 4H96a4 4 0 0 1-4-4Z" fill={colors.light} />
        <Path d="M115 165v7" stroke={colors.ink} strokeWidth={4} />
        <Rect x={150} y={142} width={38} height={48} rx={4} fill={colors.light} />
        <Circle cx={169} cy={170} r={13} fill={colors.white} />
        <Circle cx={169} cy={170} r={9} fill={colors.soft} />
        <Path d="M160.5 172c5-4 9 3 17 0a9 9 0 0 1-17 0Z" fill={colors.main} />
        <Circle cx={157} cy={149} r={2.5} fill={colors.main} />
        <Rect x={166} y={147.5} width={16} height={3} rx={1.5} fill={colors.white} />
      </G>
      <Notification x={64} y={20} width={152}>
        <Headset x={0} y={0} size={22} color={colors.white} />
      </Notification>
    </Scene>
  );
};

/** A phone that rings a bell. */
export const PhoneNotification: Drawing = (room) => {
  const colors = usePictureColors();
  // Phone and notification share the middle at x 140: 98 + 84 / 2 and 56 + 168 / 2. The waves
  // mirror each other around it, 56 and 68 away, and get their stroke from the group.
  return (
    <Scene {...room}>
      <Backdrop />
      <Phone x={98} y={22} width={84} screen={colors.soft}>
        <Rect x={25} y={30} width={34} height={9} rx={4.5} fill={colors.white} />
        <Rect x={32} y={44} width={20} height={4.5} rx={2.2} fill={colors.white} opacity={0.7} />
        <Circle cx={20} cy={148} r={7} fill={colors.white} opacity={0.7} />
        <Circle cx={64} cy={148} r={7} fill={colors.white} opacity={0.7} />
      </Phone>
      <Notification x={56} y={84} width={168}>
        <Bell x={0} y={0} size={20} color={colors.white} />
      </Notification>
      <G stroke={colors.main} strokeWidth={4} strokeLinecap="round" fill="none">
        <Path d="M84 66c-5-9-5-19 0-28M72 72c-8-13-8-27 0-40M196 66c5-9 5-19 0-28M208 72c8-13 8-27 0-40" />
      </G>
      <Sparkle x={234} y={152} size={13} color={colors.soft} />
    </Scene>
  );
};

/** A phone that tells how its upgrade goes. */
export const UpgradeNotification: Drawing = (room) => {
  const colors = usePictureColors();
  // The streak of light keeps to 4 to 80 across because the phone's edge is 3.8 thick and wouldn't
  // cut it. The tick comes after the notification to overlap its upper right corner.
  return (
    <Scene {...room}>
      <Backdrop />
      <Phone x={98} y={22} width={84} screen={colors.soft}>
        <Path d="M4 112 80 40v34L4 146Z" fill={colors.white} opacity={0.25} />
      </Phone>
      <Notification x={56} y={78} width={168}>
        <ArrowUp x={0} y={0} size={20} color={colors.white} />
      </Notification>
      <TickBadge x={216} y={82} size={30} color={colors.deep} />
      <Sparkle x={72} y={54} size={18} color={colors.soft} />
      <Sparkle x={208} y={158} size={20} color={colors.soft} />
      <Sparkle x={72} y={156} size={12} color={colors.soft} />
    </Scene>
  );
};
