/*
 * Draws device pictures as line art in a 48 by 48 square. Each exported component hands its props
 * to one shared frame, which sets size, stroke and colour; the shapes inside inherit these and
 * override them only where they differ. Coordinates are absolute within the square and there is no
 * view box, so a smaller frame would crop the pictures instead of shrinking them.
 */
import type { PropsWithChildren } from 'react';
import Svg, { Circle, G, Path, Rect, Text } from 'react-native-svg';

/**
 * Shared with the filled drawings, so that either kind can be used in the same place. Without a
 * colour both kinds are black.
 */
export interface DrawingProps {
  color?: string;
}

/** Lines in the colour; a shape with `solid` is filled with it. */
const Outline = ({ color = '#000', children }: PropsWithChildren<DrawingProps>) => (
  <Svg width={48} height={48} color={color}>
    <G fill="none" stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
      {children}
    </G>
  </Svg>
);

/**
 * `currentColor` picks up the `color` of the surrounding Svg, so a filled part needs no colour of
 * its own. Dropping the stroke keeps the part at its exact size; a stroke of 2 would add 1 on each
 * side.
 */
const solid = { fill: 'currentColor', stroke: 'none' };

export const Bell = (props: DrawingProps) => (
  <Outline {...props}>
    <Circle cx={24} cy={6} r={3} />
    <Path d="M7 37c3-3 5-6 5-15a12 13 0 0 1 24 0c0 9 2 12 5 15Z" />
    <Path d="M19 40h10a5 5 0 0 1-10 0Z" {...solid} />
  </Outline>
);

export const KeyLock = (props: DrawingProps) => (
  <Outline {...props}>
    <Rect x={9} y={20} width={30} height={24} rx={4} />
    <Path d="M15 20v-7a9 9 0 0 1 18 0v7" />
    <Path d="M22.5 32.7a3.5 3.5 0 1 1 3 0l1 5.3h-5Z" {...solid} />
  </Outline>
);

export const Light = (props: DrawingProps) => (
  <Outline {...props}>
    <Path d="M17 33c0-5-7-7-7-16a14 14 0 0 1 28 0c0 9-7 11-7 16v7a5 5 0 0 1-5 5h-4a5 5 0 0 1-5-5ZM16 17a8 8 0 0 1 8-8" />
    <Rect x={17} y={33} width={14} height={4} {...solid} />
  </Outline>
);

/**
 * The six small keys are strokes only 0.01 long: the round caps turn each into a dot as wide as
 * its stroke, here 4.
 */
export const RemoteControl = (props: DrawingProps) => (
  <Outline {...props}>
    <Rect x={14} y={2} width={20} height={44} rx={5} />
    <Rect x={21} y={6} width={6} height={2} rx={1} {...solid} />
    <Circle cx={24} cy={17} r={4.5} {...solid} />
    <Path d="M20 27h.01M28 27h.01M20 33h.01M28 33h.01M20 39h.01M28 39h.01" strokeWidth={4} />
  </Outline>
);

export const SmartController = (props: DrawingProps) => (
  <Outline {...props}>
    <Rect x={5} y={5} width={38} height={38} rx={8} />
    <Circle cx={24} cy={24} r={12} />
    <Circle cx={24} cy={24} r={8} />
  </Outline>
);

/**
 * One segment is drawn four times, turned by quarter circles about the centre at 24, 24.
 */
export const Smoke = (props: DrawingProps) => (
  <Outline {...props}>
    <Circle cx={24} cy={24} r={20} />
    {[0, 90, 180, 270].map((turn) => (
      <Path
        key={turn}
        d="M27 10a14.3 14.3 0 0 1 11 11h-4.2A10.3 10.3 0 0 0 27 14.2Z"
        transform={`rotate(${turn} 24 24)`}
        {...solid}
      />
    ))}
    <Circle cx={24} cy={24} r={2} {...solid} />
  </Outline>
);

/**
 * Both boxes are 19 wide, so they span 3 to 22 and 26 to 45 and leave 3 free at either edge.
 * Adding 9.5 to x gives the middle of each.
 */
export const SoundSystem = (props: DrawingProps) => (
  <Outline {...props}>
    {[3, 26].map((x) => (
      <G key={x}>
        <Rect x={x} y={7} width={19} height={34} rx={3} />
        <Circle cx={x + 9.5} cy={16} r={2.5} {...solid} />
        <Circle cx={x + 9.5} cy={30} r={5.5} />
      </G>
    ))}
  </Outline>
);

export const Switch = (props: DrawingProps) => (
  <Outline {...props}>
    <Rect x={9} y={3} width={30} height={42} rx={4} />
    <Rect x={18} y={13} width={12} height={22} rx={2} />
    <Rect x={18} y={13} width={12} height={11} rx={2} {...solid} />
    <Path d="M24 8h.01M24 40h.01" />
  </Outline>
);

/**
 * The digits need `solid` as well, or they would inherit the group's stroke and missing fill and
 * appear hollow.
 */
export const Thermostat = (props: DrawingProps) => (
  <Outline {...props}>
    <Circle cx={24} cy={24} r={20} />
    <Path d="M14 34a14.1 14.1 0 1 1 20 0" />
    <Circle cx={24} cy={37} r={2} {...solid} />
    <Text x={24} y={28} fontSize={12} fontWeight="600" fontFamily="sans-serif" textAnchor="middle" {...solid}>
      72
    </Text>
  </Outline>
);
