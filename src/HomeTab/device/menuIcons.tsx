import type { ComponentType } from 'react';
import Svg, { Circle, type NumberProp, Path } from 'react-native-svg';

interface MenuIconProps {
  width: NumberProp;
  height: NumberProp;
  fill: string;
  /** Of the lines in the filled shape. */
  accentColor: string;
}

/** A picture, or the data of its only path in a square of 40. */
export type MenuDrawing = ComponentType<MenuIconProps> | string;

export function MenuIcon({ icon: Icon, ...look }: MenuIconProps & { icon: MenuDrawing }) {
  if (typeof Icon !== 'string') return <Icon {...look} />;
  const { width, height, fill } = look;
  return (
    <Svg width={width} height={height} viewBox="0 0 40 40">
      <Path d={Icon} fill={fill} />
    </Svg>
  );
}

const sheet = 'M8 3h16l9 9v22a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3Z';

/** A sheet of paper with a mark in its lower corner. */
const onSheet =
  (mark: string) =>
  ({ width, height, fill, accentColor }: MenuIconProps) => (
    <Svg width={width} height={height} viewBox="0 0 40 40">
      <Path d={sheet} fill={fill} />
      <Path d="M11 13h8M11 20h7M11 27h4" stroke={accentColor} strokeWidth={2.6} strokeLinecap="round" />
      <Circle cx={28} cy={28} r={10} fill={fill} stroke={accentColor} strokeWidth={2.4} />
      <Path d={mark} {...line} stroke={accentColor} strokeWidth={2.6} />
    </Svg>
  );

export const FILE_A_CLAIM = onSheet('M28 23.500v9M23.500 28h9');
export const TRACK_A_CLAIM = onSheet('M28 23v5.500l3.500 2');

export const VIEW_COVERAGE = ({ width, height, fill, accentColor }: MenuIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 40 40">
    <Path d="M20 2 35 7v12c0 9-6 15.500-15 19C11 34.500 5 28 5 19V7Z" fill={fill} />
    <Path d="m13 19.500 5 5 9.500-10" {...line} stroke={accentColor} strokeWidth={3.4} />
  </Svg>
);

const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
