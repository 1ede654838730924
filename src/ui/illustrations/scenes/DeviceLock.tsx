/*
 * Draws a padlock before a cloud in a box of its own, 154 by 91, without the backdrop.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import type { Drawing } from '../drawings';
import { usePictureColors } from '../pieces/pictureColors';
import { Scene, Sparkle } from '../pieces/Scene';

/** A padlock on a cloud. */
export const DeviceLock: Drawing = (room) => {
  const colors = usePictureColors();
  // The shackle ends at y 47 and the body starts at 44, so the body has to come later to hide the
  // ends. The shade starts at the body's middle, 53 + 48 / 2 = 77, and repeats its corner of 9.
  return (
    <Scene {...room} size={[154, 91]}>
      <Path
        d="M34 86a24 24 0 0 1-4-47.5 25 25 0 0 1 36-18A36 36 0 0 1 125 42a22.5 22.5 0 0 1-3 44Z"
        fill={colors.light}
      />
      <Path d="M63 47V36a14 14 0 0 1 28 0v11" stroke={colors.ink} strokeWidth={7} fill="none" />
      <Rect x={53} y={44} width={48} height={38} rx={9} fill={colors.main} />
      <Path d="M77 44h15a9 9 0 0 1 9 9v20a9 9 0 0 1-9 9H77Z" fill={colors.deep} opacity={0.35} />
      <Circle cx={77} cy={60} r={5} fill={colors.white} />
      <Path d="M77 61v8" stroke={colors.white} strokeWidth={4} strokeLinecap="round" />
      <Sparkle x={18} y={22} size={14} color={colors.soft} />
      <Sparkle x={139} y={24} size={18} color={colors.soft} />
    </Scene>
  );
};
