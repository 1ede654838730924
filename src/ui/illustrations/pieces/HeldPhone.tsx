/*
 * Draws a phone gripped by a hand, in the picture's colours. The order makes the grip: palm and
 * sleeve lie behind the phone, fingers and thumb in front of it.
 */
import type { ComponentProps } from 'react';
import { Ellipse, G, Path, Rect } from 'react-native-svg';
import { Phone } from './devices';
import { usePictureColors } from './pictureColors';

/**
 * Left of zero is outside the phone's edge, so the fingers reach round it. Each `y` is also a key
 * and must be unique.
 */
const fingers = [
  { x: -6, y: 80 },
  { x: -8, y: 96 },
  { x: -8, y: 112 },
  { x: -6, y: 128 },
];

/** A phone, 70 wide, in somebody's hand that comes up from below. */
export function HeldPhone({ x, y, ...phone }: Omit<ComponentProps<typeof Phone>, 'width' | 'tilt'>) {
  const colors = usePictureColors();
  // The group alone places and scales the hand and phone together: 76 wide times 0.92 gives about
  // 70.
  return (
    <G transform={`translate(${x} ${y}) scale(0.92)`}>
      <Path d="M29 120h66c8 20 3 36-8 48-5 6-6 12-5 22H30Z" fill={colors.skin} />
      <Path d="M30 150h58c-3 8-8 12-17 12H30Z" fill={colors.skinShade} />
      <Path d="M27 190h58l9 50H14Z" fill={colors.deep} />
      <Rect x={21} y={182} width={70} height={14} rx={7} fill={colors.main} />
      <Phone {...phone} x={0} y={0} width={76} />
      {fingers.map((finger) => (
        <Rect key={finger.y} {...finger} width={16} height={14} rx={7} fill={colors.skin} />
      ))}
      <Path
        d="M95 126c0-14-8-25-15-38-5-10-18-5-15 6 3 10 9 18 10 31 0 9 1 16 3 24h10c5-8 7-15 7-23Z"
        fill={colors.skin}
      />
      <Ellipse
        cx={71}
        cy={91}
        rx={3.6}
        ry={5}
        fill={colors.white}
        opacity={0.55}
        transform="rotate(-24 71 91)"
      />
    </G>
  );
}
