/*
 * Draws the upper part of a home screen, a hand that presses an icon and the menu that opens. The
 * screen is drawn here by hand, larger than the scene, and runs down to y 220, so it and the hand
 * are cut to the backdrop. The menu stays outside that cut and lies over both.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { PointingHand } from '../pieces/PointingHand';
import { usePictureColors } from '../pieces/pictureColors';
import { Backdrop, CutToBackdrop, Scene } from '../pieces/Scene';
import { Shield, SpeedDial, Wifi } from '../pieces/signs';
import type { WelcomePictureProps } from './welcomePicture';

/**
 * Left edges of the icons: 28 wide and 34 apart leaves gaps of 6.
 */
const columns = [82, 116, 150, 184];

/** The app's icon on a home screen, held down, with a menu of two tools. */
export function ShortcutsAd({ system, ...room }: WelcomePictureProps) {
  const colors = usePictureColors();
  // Means round icons here, unlike the same name in the devices, where it stands for 'ios'. Radii
  // of 14, 22 and 18.5 are half the sides of 28, 44 and 37, which makes circles.
  const isRound = system === 'android';
  // The larger shield in the icon's own colour leaves a rim around the smaller one and parts it
  // from the little phone behind. The fingertip at x 100 meets the icon's middle, 78 + 44 / 2.
  return (
    <Scene {...room}>
      <Backdrop />
      <CutToBackdrop>
        <Path d="M66 220V42a20 20 0 0 1 20-20h126a20 20 0 0 1 20 20v178Z" fill={colors.ink} />
        <Path d="M71 220V43a16 16 0 0 1 16-16h124a16 16 0 0 1 16 16v177Z" fill={colors.soft} />
        {isRound ? (
          <Circle cx={149} cy={37} r={4} fill={colors.ink} />
        ) : (
          <Rect x={129} y={33} width={40} height={10} rx={5} fill={colors.ink} />
        )}
        <G fill={colors.white} opacity={0.6}>
          {columns.map((x) => (
            <Rect key={x} x={x} y={52} width={28} height={28} rx={isRound ? 14 : 8} />
          ))}
        </G>
        <Rect x={78} y={88} width={44} height={44} rx={isRound ? 22 : 13} fill={colors.white} />
        <Rect x={81.5} y={91.5} width={37} height={37} rx={isRound ? 18.5 : 10} fill={colors.main} />
        <Rect
          x={89.5}
          y={98}
          width={14}
          height={24}
          rx={3.5}
          fill={colors.soft}
          stroke={colors.white}
          strokeWidth={2.2}
        />
        <Shield x={106.5} y={113} size={21} color={colors.main} />
        <Shield x={106.5} y={113} size={16} color={colors.soft} />
        <PointingHand x={100} y={123} />
      </CutToBackdrop>
      <Rect x={130} y={94} width={122} height={82} rx={isRound ? 20 : 13} fill={colors.ink} opacity={0.16} />
      <Rect x={130} y={90} width={122} height={82} rx={isRound ? 20 : 13} fill={colors.white} />
      <Path d="M142 131h98" stroke={colors.light} strokeWidth={1.5} />
      <Wifi x={152} y={111} size={18} />
      <Rect x={171} y={108} width={64} height={7} rx={3.5} fill={colors.ink} />
      <SpeedDial x={152} y={152} size={18} />
      <Rect x={171} y={148} width={50} height={7} rx={3.5} fill={colors.ink} />
    </Scene>
  );
}
