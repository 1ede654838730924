import Svg, { Circle, G, type NumberProp, Path, Rect } from 'react-native-svg';
import { line } from '../illustrations/pieces/Scene';

export interface CardIconProps {
  width?: NumberProp;
  height?: NumberProp;
  fill: string;
  /** Of the lines in the filled shape. */
  accentColor: string;
}

const sheet = 'M8 3h16l9 9v22a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3Z';

/** A sheet of paper with a mark in its lower corner. */
const onSheet =
  (mark: string) =>
  ({ width, height, fill, accentColor }: CardIconProps) => (
    <Svg width={width} height={height} viewBox="0 0 40 40">
      <Path d={sheet} fill={fill} />
      <Path d="M11 13h8M11 20h7M11 27h4" stroke={accentColor} strokeWidth={2.6} strokeLinecap="round" />
      <Circle cx={28} cy={28} r={10} fill={fill} stroke={accentColor} strokeWidth={2.4} />
      <Path d={mark} {...line} stroke={accentColor} strokeWidth={2.6} />
    </Svg>
  );

export const FILE_A_CLAIM = onSheet('M28 23.500v9M23.500 28h9');
export const TRACK_A_CLAIM = onSheet('M28 23v5.500l3.500 2');

/** A filled shape with lines on it, in a square of 40. */
const marked =
  (shape: string, lines: string, strokeWidth = 2.6) =>
  ({ width, height, fill, accentColor }: CardIconProps) => (
    <Svg width={width} height={height} viewBox="0 0 40 40">
      <Path d={shape} fill={fill} />
      <Path d={lines} {...line} stroke={accentColor} strokeWidth={strokeWidth} />
    </Svg>
  );

const shield = 'M20 2 35 7v12c0 9-6 15.5-15 19C11 34.5 5 28 5 19V7Z';

export const VIEW_COVERAGE = marked(shield, 'm13 19.5 5 5 9.5-10', 3.4);
export const SUNDREL = marked(shield, 'M12 15h16M12 24h16M17 12v6M23 21v6');
/** @offered One of the set; no card shows it. */
export const HOW_TO_GUIDES = marked(sheet, 'M11 15h.1M16 15h7M11 22h.1M16 22h11M11 29h.1M16 29h11');
/** @offered One of the set; no card shows it. */
export const TROUBLESHOOT = marked(
  'M20 2a18 18 0 1 1 0 36 18 18 0 0 1 0-36Z',
  'm12 28 8-8M28 16a5 5 0 1 1-4-4l-2 4 2 2Z',
);

const rings = [12, 23, 34, 45];

/**
 * A spiral-bound manual with a gear on its page. It keeps its size in any room.
 * @offered One of the set; no card shows it.
 */
export const MANUALS = ({ width = 56, height = 60, fill, accentColor }: CardIconProps) => (
  <Svg width={width} height={height}>
    <G fill={accentColor}>
      <Rect x={4} width={52} height={60} rx={8} />
      {rings.map((y) => (
        <Rect key={y} y={y - 5} width={20} height={13} rx={6} />
      ))}
    </G>
    <Rect x={8} y={4} width={44} height={52} rx={4} fill={fill} />
    <Rect x={10} y={6} width={40} height={48} rx={2} fill="white" opacity={0.84} />
    {rings.map((y) => (
      <G key={y}>
        <Rect x={4} y={y - 1.5} width={12} height={6} rx={3} fill={fill} />
        <Rect x={6} y={y + 0.5} width={8} height={2} rx={1} fill="white" opacity={0.68} />
      </G>
    ))}
    <Path d={gear} fill={fill} stroke={fill} strokeWidth={3} strokeLinejoin="round" />
    <Path d={gear} fill="white" opacity={0.68} />
    <Circle cx={33} cy={30} r={4.5} fill={fill} />
    <Circle cx={33} cy={30} r={3} fill="white" opacity={0.84} />
  </Svg>
);

const gear = `M${Array.from({ length: 32 }, (_, corner) => {
  const angle = ((corner - 0.5) * Math.PI) / 16;
  const radius = corner % 4 < 2 ? 11 : 8;
  return `${33 + radius * Math.cos(angle)} ${30 + radius * Math.sin(angle)}`;
}).join('L')}Z`;
