/*
 * Draws the content categories as two-colour SVG pictures. A shared frame sets size and colours,
 * paints the filled shapes first and then strokes one path of lines over them, so the lines stay
 * visible. Coordinates refer to a 60 by 60 box whatever size is asked for.
 */
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { keepsSize } from '@/ui/icons/icon';

/**
 * Left out, these give a 60 by 60 picture in black with white lines.
 */
interface PictogramProps {
  width?: number;
  height?: number;
  fill?: string;
  accentColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Shapes in the fill colour, with lines in the accent colour on them. */
const Pictogram = ({
  width = 60,
  height = 60,
  fill = '#000',
  accentColor = '#fff',
  style,
  lines,
  children,
}: PropsWithChildren<PictogramProps & { lines: string }>) => (
  <Svg width={width} height={height} viewBox="0 0 60 60" style={[keepsSize, style]} aria-hidden>
    <G fill={fill}>{children}</G>
    <Path
      d={lines}
      fill="none"
      stroke={accentColor}
      strokeWidth={2.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/**
 * Opacity of the shapes in the background, which use the same fill and so follow its colour.
 */
const pale = 0.25;

/**
 * The right page mirrors the left one about x = 30, so a change at x needs its twin at 60 - x: the
 * text lines start at 13 and 47. The pages end at 29 and 31, which leaves a narrow gap as the
 * fold.
 */
export const Manuals = (props: PictogramProps) => (
  <Pictogram
    {...props}
    lines="M13 19c4 0 7 .5 10 2M13 27c4 0 7 .5 10 2M13 35c4 0 7 .5 10 2M47 19c-4 0-7 .5-10 2M47 27c-4 0-7 .5-10 2"
  >
    <Rect x={2} y={16} width={56} height={37} rx={4} opacity={pale} />
    <Path d="M7 10c8-2 16-1 22 3v35c-6-4-14-5-22-3ZM53 10c-8-2-16-1-22 3v35c6-4 14-5 22-3Z" />
  </Pictogram>
);

/**
 * The full-strength part of the lower bar starts at 4 and is 20 wide, so the knob sits at its end,
 * at 24. Moving one means moving the other.
 */
export const Videos = (props: PictogramProps) => (
  <Pictogram {...props} lines="M25 18v17l14-8.5Z">
    <Rect x={4} y={9} width={52} height={35} rx={7} />
    <Rect x={4} y={49} width={52} height={4} rx={2} opacity={pale} />
    <Rect x={4} y={49} width={20} height={4} rx={2} />
    <Circle cx={24} cy={51} r={4} />
  </Pictogram>
);

/**
 * The rows lie at 21, 33 and 45; the first two are ticked and the last has a dash.
 */
export const HowTo = (props: PictogramProps) => (
  <Pictogram {...props} lines="m15 21 3 3 5-6M29 21h11M15 33l3 3 5-6M29 33h11M16 45h5M29 45h11">
    <Rect x={16} y={3} width={37} height={47} rx={6} opacity={pale} />
    <Rect x={8} y={9} width={39} height={48} rx={6} />
  </Pictogram>
);

export const Troubleshooting = (props: PictogramProps) => (
  <Pictogram
    {...props}
    lines="M47.5 31.5a7 7 0 0 1-9 7L31 46a2.8 2.8 0 0 1-4-4l7.5-7.5a7 7 0 0 1 7-9L38 30l1 4 4 1Z"
  >
    <Rect x={6} y={3} width={30} height={52} rx={6} opacity={pale} />
    <Circle cx={37} cy={36} r={20} />
  </Pictogram>
);

/**
 * The round shape is an arc that ends 0.1 beside its start. An arc with equal ends isn't drawn at
 * all, so the small step is needed.
 */
export const Lifestyle = (props: PictogramProps) => (
  <Pictogram {...props} lines="m10 46 11-14 9 11 5-6 8 9ZM36 21a3.5 3.5 0 1 0 .1 0">
    <Rect x={12} y={6} width={44} height={38} rx={6} opacity={pale} />
    <Rect x={4} y={14} width={45} height={40} rx={6} />
  </Pictogram>
);

/**
 * The last stroke is just 0.2 long; its round caps make it the dot under the question mark.
 */
export const Tutorial = (props: PictogramProps) => (
  <Pictogram {...props} lines="M24.5 21a5.5 5.5 0 1 1 8 5c-1.7 1-2.5 2-2.5 4.5M30 37v.2">
    <Circle cx={30} cy={25} r={24} opacity={pale} />
    <Path d="M30 8a17 17 0 0 1 10 30.7V47H20v-8.3A17 17 0 0 1 30 8ZM22 50h16v2a5 5 0 0 1-5 5h-6a5 5 0 0 1-5-5Z" />
  </Pictogram>
);
