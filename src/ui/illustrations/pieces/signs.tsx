/*
 * Draws small symbols that scenes can place at any point and size. Each one takes its colour out
 * of the props and hands the rest to a common wrapper, which moves the origin to the sign's middle
 * and scales it. The paths can therefore keep to small fixed numbers around 0. Strokes spread the
 * shared line style, which also switches off their fill.
 */
import type { PropsWithChildren } from 'react';
import { Circle, G, Path } from 'react-native-svg';
import { usePictureColors } from './pictureColors';
import { line } from './Scene';

/** All signs are drawn around their middle, 20 high at the scale 1. */
interface SignProps {
  x: number;
  y: number;
  /**
   * The height in the caller's units, for the 20 that the paths are drawn in.
   */
  size: number;
  /**
   * Replaces the main tone; details in white or other palette tones stay, so it should stand out
   * from them.
   */
  color?: string;
}

/**
 * Scaling takes the strokes along: at size 40 the factor is 2, and a stroke of 2.6 becomes 5.2
 * thick.
 */
const Sign = ({ x, y, size, children }: PropsWithChildren<SignProps>) => (
  <G transform={`translate(${x} ${y}) scale(${size / 20})`}>{children}</G>
);

/**
 * Runs from (-4.4, 0.3) down to (-1.2, 3.5) and up to (4.6, -2.9). The first `m` of a path counts
 * from the origin, so the tick lands in the middle of whichever sign uses it.
 */
const tick = 'm-4.4.3 3.2 3.2 5.8-6.4';

export function TickBadge({ color, ...place }: SignProps) {
  const colors = usePictureColors();
  return (
    <Sign {...place}>
      <Circle r={10} fill={color ?? colors.main} />
      <Path d={tick} stroke={colors.white} strokeWidth={2.6} {...line} />
    </Sign>
  );
}

/** One half lies in the shade. */
export function Shield({ color, ...place }: SignProps) {
  const colors = usePictureColors();
  // The shade repeats the right half of the outline, so both paths have to change together. Being
  // half transparent, it darkens any `color`, not just the default.
  return (
    <Sign {...place}>
      <Path
        d="M0-10c3 2 5.5 3 8.5 3v6C8.5 4.5 5 8 0 10c-5-2-8.5-5.5-8.5-11v-6c3 0 5.5-1 8.5-3Z"
        fill={color ?? colors.main}
      />
      <Path d="M0-10c3 2 5.5 3 8.5 3v6C8.5 4.5 5 8 0 10Z" fill={colors.deep} opacity={0.35} />
      <Path d={tick} stroke={colors.white} strokeWidth={2.4} {...line} />
    </Sign>
  );
}

export function Cloud({ color, ...place }: SignProps) {
  const colors = usePictureColors();
  return (
    <Sign {...place}>
      <Path
        d="M-8.5 8a5.5 5.5 0 0 1-.7-10.9 8 8 0 0 1 15-1.6A6.3 6.3 0 0 1 7.5 8Z"
        fill={color ?? colors.main}
      />
    </Sign>
  );
}

export function Heart({ color, ...place }: SignProps) {
  const colors = usePictureColors();
  return (
    <Sign {...place}>
      <Path
        d="M0 8.5C-5.5 4.5-9.5 1-9.5-3.5a5 5 0 0 1 9.5-2 5 5 0 0 1 9.5 2C9.5 1 5.5 4.5 0 8.5Z"
        fill={color ?? colors.main}
      />
    </Sign>
  );
}

export function Star({ color, ...place }: SignProps) {
  const colors = usePictureColors();
  // The stroke in the fill's colour rounds the points and adds 1 on each side.
  return (
    <Sign {...place}>
      <Path
        d="m0-8.5 2.6 5.4 5.9.8-4.3 4.1 1.1 5.9L0 4.9l-5.3 2.8 1.1-5.9-4.3-4.1 5.9-.8Z"
        fill={color ?? colors.main}
        stroke={color ?? colors.main}
        strokeWidth={2}
        strokeLinejoin="round"
      />
    </Sign>
  );
}

export function PlayButton({ color, ...place }: SignProps) {
  const colors = usePictureColors();
  // The triangle runs from -2.5 to 4, which looks off to the right but balances it: its corners
  // average (-2.5 - 2.5 + 4) / 3, about -0.3.
  return (
    <Sign {...place}>
      <Circle r={10} fill={color ?? colors.main} />
      <Path
        d="M-2.5-4 4 0l-6.5 4Z"
        fill={colors.white}
        stroke={colors.white}
        strokeWidth={1.5}
        strokeLinejoin="round"
      />
    </Sign>
  );
}

/**
 * The point is at the lower end, not at the given place: with size 30 it touches 15 below y.
 */
export function Pin({ color, ...place }: SignProps) {
  const colors = usePictureColors();
  return (
    <Sign {...place}>
      <Path d="M0 10C-4 5-7 1.5-7-3a7 7 0 0 1 14 0c0 4.5-3 8-7 13Z" fill={color ?? colors.main} />
      <Circle cy={-3} r={2.7} fill={colors.white} />
    </Sign>
  );
}

export function SpeedDial({ color, ...place }: SignProps) {
  const colors = usePictureColors();
  // Both arcs start at the same spot with the same radius, the coloured one over the light track.
  // It covers less than half a turn, hence its large-arc flag of 0; a reading beyond that needs 1.
  return (
    <Sign {...place}>
      <Path d="M-8 6A9.3 9.3 0 1 1 8 6" stroke={colors.light} strokeWidth={3.2} {...line} />
      <Path d="M-8 6A9.3 9.3 0 0 1 4.2-7.3" stroke={color ?? colors.main} strokeWidth={3.2} {...line} />
      <Path d="m0 2 4-5" stroke={colors.ink} strokeWidth={2.2} {...line} />
      <Circle cy={2} r={2.2} fill={colors.ink} />
    </Sign>
  );
}

/**
 * Keeps to its own palette tones. The rays stand out beyond the usual 20: they reach 16.5 above
 * the middle, which is about 38 at size 46.
 */
export function LightBulb(place: SignProps) {
  const colors = usePictureColors();
  return (
    <Sign {...place}>
      <Path
        d="M0-14v-2.5M-8.5-10.5l-1.8-1.8M8.5-10.5l1.8-1.8M-12-2h-2.5M12-2h2.5"
        stroke={colors.soft}
        strokeWidth={1.6}
        {...line}
      />
      <Path d="M-3.5 5c0-2.5-4.5-4-4.5-8.5a8 8 0 0 1 16 0C8 1 3.5 2.5 3.5 5Z" fill={colors.main} />
      <Path d="M-4.5-4A4.5 4.5 0 0 1 0-8.3" stroke={colors.white} strokeWidth={1.5} {...line} />
      <Path d="M-3 7.2h6M-1.8 9.7h3.6" stroke={colors.ink} strokeWidth={1.8} {...line} />
    </Sign>
  );
}

export function Bell({ color, ...place }: SignProps) {
  const colors = usePictureColors();
  // Shared by fill and stroke, so that the stroke only rounds the edges and doesn't show as an
  // outline.
  const paint = color ?? colors.main;
  return (
    <Sign {...place}>
      <Path
        d="M0-8.5c4 0 6 3 6 6.5 0 4 1.2 5.5 2.3 6.8H-8.3C-7.2 3.5-6 2-6-2c0-3.5 2-6.5 6-6.5Z"
        fill={paint}
        stroke={paint}
        strokeWidth={1.5}
        strokeLinejoin="round"
      />
      <Path d="M-2.5 7.5a2.6 2.6 0 0 0 5 0Z" fill={paint} stroke={paint} strokeLinejoin="round" />
    </Sign>
  );
}

export function Headset({ color, ...place }: SignProps) {
  const colors = usePictureColors();
  const paint = color ?? colors.main;
  // The ear pads are short strokes with round ends: from 1.5 to 5 at a thickness of 4 gives a pill
  // 7.5 high.
  return (
    <Sign {...place}>
      <Path d="M-7 3v-3a7 7 0 0 1 14 0v3M7 5c0 3-2.5 4.2-5.5 4.2" stroke={paint} strokeWidth={2} {...line} />
      <Path d="M-6.8 1.5V5M6.8 1.5V5" stroke={paint} strokeWidth={4} {...line} />
    </Sign>
  );
}

export function ArrowUp({ color, ...place }: SignProps) {
  const colors = usePictureColors();
  return (
    <Sign {...place}>
      <Path d="M0 7V-6.5M-5.5-1.5 0-7l5.5 5.5" stroke={color ?? colors.main} strokeWidth={3.2} {...line} />
    </Sign>
  );
}

export function Wifi({ color, ...place }: SignProps) {
  const colors = usePictureColors();
  // The arcs are stroked and the dot is filled, so both need the same colour.
  const paint = color ?? colors.main;
  return (
    <Sign {...place}>
      <Path d="M-9-2.5a13 13 0 0 1 18 0M-5.5 1.8a8 8 0 0 1 11 0" stroke={paint} strokeWidth={2.6} {...line} />
      <Circle cy={6} r={2.2} fill={paint} />
    </Sign>
  );
}
