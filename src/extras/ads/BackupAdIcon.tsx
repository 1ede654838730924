import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { backupMark } from './backupMarks';

const grey = '#C9CDD4';

/** A photo, a video and a contact on their way from the phone into the cloud. */
export const BackupAdIcon = ({
  primaryFillColor,
  strokeColor,
}: {
  primaryFillColor: string;
  strokeColor: string;
}) => (
  <Svg width={194} height={146} viewBox="0 0 194 146" aria-hidden>
    <G fill="none" stroke={grey} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M24 112C4 88 10 52 38 36m-13-2 13 2-3 13" />
      <Path d="M160 36c26 18 30 52 10 76m-1-13 1 13 13-2" />
    </G>
    <G fill="none" stroke={strokeColor} strokeWidth={3} strokeLinejoin="round">
      <Path d="M70 54a17 17 0 0 1-1-34 27 27 0 0 1 50-2 18 18 0 0 1 6 36Z" />
      <Rect x={80.5} y={84} width={33} height={60} rx={9} />
    </G>
    <G transform="translate(86 96)">{backupMark(primaryFillColor)}</G>
    <G transform="translate(42 62) rotate(18)">
      <Rect width={34} height={26} rx={3} fill="white" stroke={strokeColor} strokeWidth={2} />
      <Circle cx={25} cy={8} r={3} fill={primaryFillColor} />
      <Path d="m4 22 9-12 7 8 4-3 6 7Z" fill={primaryFillColor} />
    </G>
    <G transform="translate(112 68) rotate(-18)">
      <Rect width={30} height={21} rx={3} fill={grey} />
      <Path d="m12 6 8 4.5-8 4.5Z" fill={strokeColor} />
    </G>
    <G transform="translate(134 88) rotate(18)">
      <Rect width={22} height={28} rx={3} fill="white" stroke={strokeColor} strokeWidth={2} />
      <Path d="m6 8 3-1 2 4-2 2c1 2 2 3 4 4l2-2 3 3-2 3C10 21 5 15 6 8Z" fill={primaryFillColor} />
    </G>
  </Svg>
);
