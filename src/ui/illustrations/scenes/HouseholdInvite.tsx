/*
 * Draws an envelope with a sheet in it, in a box of 100 by 60.
 */
import { Path, Rect } from 'react-native-svg';
import type { Drawing } from '../drawings';
import { usePictureColors } from '../pieces/pictureColors';
import { Scene } from '../pieces/Scene';

/** An open letter with a house on it. */
export const HouseholdInvite: Drawing = (room) => {
  const colors = usePictureColors();
  // The sheet is painted between the envelope's back and front, which makes it stick out. The
  // house has to end above the front's fold: its base is at y 35, the fold at its sides at about
  // 37.
  return (
    <Scene {...room} size={[100, 60]}>
      <Path d="M20 26 46 10h8l26 16Z" fill={colors.deep} />
      <Path d="M20 26h60v14H20Z" fill={colors.deep} />
      <Rect x={27} y={6} width={46} height={46} rx={4} fill={colors.pale} />
      <Path d="m39 24 11-9 11 9v9a2 2 0 0 1-2 2H41a2 2 0 0 1-2-2Z" fill={colors.main} />
      <Path d="M47 35v-6a3 3 0 0 1 6 0v6Z" fill={colors.white} />
      <Path d="m20 26 30 18 30-18v26a5 5 0 0 1-5 5H25a5 5 0 0 1-5-5Z" fill={colors.soft} />
      <Path d="m22 56 24-18a7 7 0 0 1 8 0l24 18a5 5 0 0 1-3 1H25a5 5 0 0 1-3-1Z" fill={colors.main} />
    </Scene>
  );
};
