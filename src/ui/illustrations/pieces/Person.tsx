/*
 * Draws a person from the chest up in flat layers, where later shapes cover earlier ones: long
 * hair lies behind the shirt, the neck and ears behind the face, and the hairline, features and
 * headset on top. The origin is the middle of the lower edge and y grows downwards, so the figure
 * lives in negative y. The hair style picks a hairline from a table and also decides which extra
 * pieces are drawn.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { usePictureColors } from './pictureColors';

type Hair = 'short' | 'bun' | 'long';

interface PersonProps {
  /** The middle of the lower edge; the shoulders are 84 wide, the head reaches up to 98. */
  x: number;
  y: number;
  /**
   * Grows from the lower edge's middle, which stays put: at 0.5 the shoulders are 42 wide.
   */
  scale?: number;
  /**
   * A bun needs more room than the head: its middle is at -100 with a radius of 9, so it reaches
   * up to 109.
   */
  hair: Hair;
  shirt: string;
  hasDeepSkin?: boolean;
  hasHeadset?: boolean;
}

/** From the chest up. */
export function Person({ x, y, scale = 1, hair, shirt, hasDeepSkin, hasHeadset }: PersonProps) {
  const colors = usePictureColors();
  // Chosen as a pair with the shade below, or the neck and ears wouldn't match the face.
  const skin = hasDeepSkin ? colors.deepSkin : colors.skin;
  const shade = hasDeepSkin ? colors.deepSkinShade : colors.skinShade;
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      {hair === 'long' && (
        <Path
          d="M-22-70c0-18 9-28 22-28s22 10 22 28c0 14 3 24 7 32-10 5-48 5-58 0 4-8 7-18 7-32Z"
          fill={colors.ink}
        />
      )}
      {hair === 'bun' && <Circle cx={4} cy={-100} r={9} fill={colors.ink} />}
      <Path d="M-42 0c0-22 11-33 30-37h24c19 4 30 15 30 37Z" fill={shirt} />
      <Path d="M-8-54H8v15a8 8 0 0 1-16 0Z" fill={shade} />
      {hair !== 'long' && (
        <>
          <Circle cx={-17} cy={-66} r={4.5} fill={shade} />
          <Circle cx={17} cy={-66} r={4.5} fill={shade} />
        </>
      )}
      <Path d="M-17-73a17 17 0 0 1 34 0v9a17 17 0 0 1-34 0Z" fill={skin} />
      <Path d={hairlines[hair]} fill={colors.ink} />
      <Circle cx={-6.5} cy={-65} r={1.7} fill={colors.ink} />
      <Circle cx={6.5} cy={-65} r={1.7} fill={colors.ink} />
      <Path d="M-5-56.5q5 4.5 10 0" stroke={colors.ink} strokeWidth={1.8} strokeLinecap="round" fill="none" />
      {hasHeadset && (
        <>
          <Path d="M-20.5-68v-4a20.5 22 0 0 1 41 0v4" stroke={colors.main} strokeWidth={3.5} fill="none" />
          <Path d="M-21-60c0 7 5 11 11 11" stroke={colors.main} strokeWidth={2.2} fill="none" />
          <Ellipse cx={-8} cy={-49} rx={4} ry={2.6} fill={colors.deep} />
          <Rect x={-25} y={-75} width={9} height={18} rx={4.5} fill={colors.deep} />
          <Rect x={16} y={-75} width={9} height={18} rx={4.5} fill={colors.deep} />
        </>
      )}
    </G>
  );
}

/**
 * Typed by `Hair`, so a new style doesn't compile without its path here.
 */
const hairlines: Record<Hair, string> = {
  short: 'M-18-67c-5-19 4-31 20-31 15 0 22 12 16 31h-2c0-7-3-12-7-15-8 4-18 4-24 2-2 3-2 8-2 13Z',
  bun: 'M-18-70c-2-17 6-26 18-26s20 9 18 26c-2-8-8-14-18-14s-16 6-18 14Z',
  long: 'M-18-66c-4-20 5-30 18-30s22 10 18 30c-1-8-6-14-12-17-6 6-16 9-21 9-2 2-3 5-3 8Z',
};
