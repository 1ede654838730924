/*
 * Draws the frames of several devices, each from its own upper left corner. The phone, laptop and
 * tablet paint their children over the empty screen, so a scene supplies the content in the
 * device's coordinates. Nothing cuts that content at the screen's edge; the caller has to keep it
 * inside. The phone and the watch change their shape with the system.
 */
import type { PropsWithChildren } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { operatingSystem } from '@/platform/operatingSystem';
import { usePictureColors } from './pictureColors';

/**
 * Taken from the constant's type, so the systems that can be drawn follow those that it knows.
 */
export type PhoneSystem = typeof operatingSystem;

interface PhoneProps {
  x: number;
  y: number;
  /**
   * The frame follows from this alone, but the children don't scale with it: another width means
   * placing them anew.
   */
  width: number;
  /** In degrees. */
  tilt?: number;
  /**
   * The fill of the display, white if left out.
   */
  screen?: string;
  system?: PhoneSystem;
}

/**
 * Height by width: a phone 100 wide is 204 high.
 */
const phoneRatio = 2.04;

/** What stands inside is placed from the phone's upper left corner. */
export function Phone({
  x,
  y,
  width,
  tilt = 0,
  screen,
  system = operatingSystem,
  children,
}: PropsWithChildren<PhoneProps>) {
  const colors = usePictureColors();
  const height = width * phoneRatio;
  const isRound = system === 'ios';
  // At a width of 80 this is 16 for 'ios' and 10.4 for anything else.
  const corner = width * (isRound ? 0.2 : 0.13);
  // In small phones the frame stays at least 2.2 thick; the share of the width takes over from
  // about 49. The screen's corner is the outer one less this edge, which keeps the frame even
  // around the bend.
  const edge = Math.max(2.2, width * 0.045);
  const middle = width / 2;
  // The tilt turns the phone around its own middle, so x and y mean the same at any angle. The
  // camera is painted after the children and stays visible above them.
  return (
    <G transform={`translate(${x} ${y}) rotate(${tilt} ${middle} ${height / 2})`}>
      <Rect x={width - 1.5} y={height * 0.24} width={3} height={height * 0.12} rx={1.5} fill={colors.ink} />
      <Rect width={width} height={height} rx={corner} fill={colors.ink} />
      <Rect
        x={edge}
        y={edge}
        width={width - 2 * edge}
        height={height - 2 * edge}
        rx={corner - edge}
        fill={screen ?? colors.white}
      />
      {children}
      {isRound ? (
        <Rect
          x={middle - width * 0.14}
          y={edge + width * 0.05}
          width={width * 0.28}
          height={width * 0.085}
          rx={width * 0.0425}
          fill={colors.ink}
        />
      ) : (
        <Circle cx={middle} cy={edge + width * 0.085} r={width * 0.04} fill={colors.ink} />
      )}
    </G>
  );
}

interface PlaceProps {
  x: number;
  y: number;
}

/**
 * The screen spans 17 to 143 across and 5 to 85 down. The base is painted after the children.
 */
export function Laptop({ x, y, children }: PropsWithChildren<PlaceProps>) {
  const colors = usePictureColors();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect x={12} width={136} height={92} rx={8} fill={colors.ink} />
      <Rect x={17} y={5} width={126} height={80} rx={4} fill={colors.white} />
      {children}
      <Path d="M0 92h160v3a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8v-3Z" fill={colors.deep} />
      <Path d="M64 92h32v1a4 4 0 0 1-4 4H68a4 4 0 0 1-4-4v-1Z" fill={colors.soft} />
    </G>
  );
}

/**
 * The screen spans 5 to 67 across and 5 to 93 down.
 */
export function Tablet({ x, y, children }: PropsWithChildren<PlaceProps>) {
  const colors = usePictureColors();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect width={72} height={98} rx={8} fill={colors.ink} />
      <Rect x={5} y={5} width={62} height={88} rx={4} fill={colors.light} />
      {children}
    </G>
  );
}

/**
 * A rounded square for 'ios', else a circle; the strap and the tick fit both.
 */
export function Watch({ x, y, system = operatingSystem }: PlaceProps & { system?: PhoneSystem }) {
  const colors = usePictureColors();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Path d="M8 12 11 0h14l3 12v22l-3 12H11L8 34Z" fill={colors.main} />
      {system === 'ios' ? (
        <Rect x={3} y={8} width={30} height={31} rx={9} fill={colors.ink} />
      ) : (
        <Circle cx={18} cy={23} r={16.5} fill={colors.ink} />
      )}
      <Path
        d="m12 23.5 4.5 4.5 8-8.5"
        stroke={colors.white}
        strokeWidth={3}
        fill="none"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  );
}

/** From the time of thick edges, with a crack in its glass. */
export function OldPhone({ x, y }: PlaceProps) {
  // The crack has the casing's colour, so it reads as a gap in the white glass; it starts at the
  // glass's right edge, x 53.
  const colors = usePictureColors();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect width={58} height={112} rx={10} fill={colors.soft} />
      <Rect x={5} y={15} width={48} height={78} rx={2} fill={colors.white} />
      <Rect x={21} y={6} width={16} height={3.5} rx={1.7} fill={colors.white} />
      <Circle cx={29} cy={102.5} r={5.5} fill={colors.white} />
      <Path
        d="m53 28-11 7-4 12-13 3-7 11M38 47l6 9 9 3M42 35l-9-5M25 50l-5-7"
        stroke={colors.soft}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </G>
  );
}
