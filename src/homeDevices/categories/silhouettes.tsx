/*
 * Builds device pictures as single filled paths in a 48 by 48 square. A factory takes path strings
 * and returns a component that joins them and fills the result by the even-odd rule. A point is
 * painted when an odd number of shapes enclose it, so nesting alternates between filled and empty,
 * whatever the order of the shapes. Strings are joined without a separator, so each must begin
 * with its own absolute move.
 */
import Svg, { Path } from 'react-native-svg';
import { ring, roundedBox } from '@/ui/illustrations/pieces/shapes';
import type { DrawingProps } from './outlines';

const box = (x: number, y: number, width: number, height: number, corner = 1) =>
  roundedBox(x, y, width, height, corner);

/** A shape inside another one is cut out of it. */
const silhouette =
  (...shapes: string[]) =>
  ({ color = '#000' }: DrawingProps) => (
    <Svg width={48} height={48}>
      <Path d={shapes.join('')} fill={color} fillRule="evenodd" />
    </Svg>
  );

/**
 * The two cups mirror each other about x 24. They meet the band at y 26 without overlapping it,
 * since an overlap would be cut out.
 */
export const Headphones = silhouette(
  'M4 26a20 21 0 0 1 40 0h-4a16 17 0 0 0-32 0Z',
  'M4 26h8a3 3 0 0 1 3 3v11a3 3 0 0 1-3 3h-3a5 5 0 0 1-5-5Z',
  'M44 26h-8a3 3 0 0 0-3 3v11a3 3 0 0 0 3 3h3a5 5 0 0 0 5-5Z',
);
export const Laptop = silhouette(
  box(5, 9, 38, 26, 3),
  box(8, 12, 32, 20),
  'M0 36.5h48a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4Z',
);
export const Mobile = silhouette(box(11, 0, 26, 48, 5), box(14, 5, 20, 35), box(20, 43, 8, 2));
/**
 * The two upright boxes end at 8 + 20 = 28, exactly where the body begins, so nothing is cut out
 * where they meet.
 */
export const Router = silhouette(
  box(2, 28, 44, 13, 4),
  box(9, 8, 3, 20, 1.5),
  box(36, 8, 3, 20, 1.5),
  ring(10, 34.5, 1.8),
  ring(16, 34.5, 1.8),
  ring(22, 34.5, 1.8),
  box(30, 33.5, 10, 2),
  'M16 16a11.3 11.3 0 0 1 16 0l-2 2a8.5 8.5 0 0 0-12 0Z',
  ring(24, 21, 2.4),
);
/**
 * The nested `flatMap` calls give four places: 15 and 33 across, each with 15 and 33 down. At
 * each, the larger ring is cut out of the plate and the smaller one, enclosed three times, is
 * filled again.
 */
export const Cooktop = silhouette(
  box(4, 4, 40, 40, 4),
  ...[15, 33].flatMap((x) => [15, 33].flatMap((y) => [ring(x, y, 6.5), ring(x, y, 3.5)])),
);
/**
 * The large box is cut out of the body, and the three waves inside it are a third layer, so they
 * are painted.
 */
export const Dryer = silhouette(
  box(6, 3, 36, 42, 4),
  box(10, 7, 12, 3),
  ring(35, 8.5, 2.2),
  box(11, 16, 26, 23, 6),
  ...[17, 23, 29].map((x) => `M${x} 21h2q3 3.2 0 6.5t0 6.5h-2q-3-3.2 0-6.5t0-6.5Z`),
);
export const Microwave = silhouette(
  box(1, 10, 46, 28, 4),
  box(5, 14, 28, 20, 2),
  box(36, 14, 7, 4),
  ring(39.5, 23, 2),
  ring(39.5, 30, 2),
  'M11 27h16q-1 4-5 4h-6q-4 0-5-4Z',
);
export const Oven = silhouette(
  box(5, 3, 38, 42, 4),
  ring(12, 9, 2),
  ring(20, 9, 2),
  ring(28, 9, 2),
  ring(36, 9, 2),
  box(10, 15, 28, 2),
  box(10, 21, 28, 19, 2),
);
export const SmartPlug = silhouette(
  box(6, 6, 36, 36, 10),
  ring(24, 24, 12.5),
  box(18, 17, 3, 8),
  box(27, 17, 3, 8),
  ring(24, 30, 2.2),
);
/**
 * The two doors leave a gap of 2 between y 16 and 18, which shows as the line between them.
 */
export const Refrigerator = silhouette(
  box(10, 0, 28, 16, 3),
  box(10, 18, 28, 30, 3),
  box(14, 6, 2.4, 7),
  box(14, 22, 2.4, 11),
);
export const Washer = silhouette(
  box(6, 3, 36, 42, 4),
  box(10, 7, 10, 3),
  ring(30, 8.5, 1.8),
  ring(36, 8.5, 1.8),
  ring(24, 28, 12),
  'M15 28q4.5-4 9 0t9 0a9 9 0 0 1-18 0Z',
);
export const StreamingDongle = silhouette(
  box(1, 15, 35, 18, 5),
  box(37, 18, 10, 12),
  ring(8, 24, 2),
  'M16 19l9 5-9 5Z',
  box(41, 20.5, 3, 2.4),
  box(41, 25.1, 3, 2.4),
);
/**
 * The rings of 16, 9 and 5 share a centre and come out filled, empty and filled. The foot begins
 * at 36.5, below the outer ring's end at 19 + 16 = 35.
 */
export const SurveillanceCamera = silhouette(
  ring(24, 19, 16),
  ring(24, 19, 9),
  ring(24, 19, 5),
  'M20 36.5h8V41h5a3 3 0 0 1 3 3v1H12v-1a3 3 0 0 1 3-3h5Z',
);
export const Tablet = silhouette(box(6, 0, 36, 48, 4), box(9.5, 4, 29, 37), ring(24, 44.5, 1.6));
export const TV = silhouette(box(0, 7, 48, 30, 3), box(3, 10, 42, 24), 'M21 37h6v2.5h8V42H13v-2.5h8Z');
/**
 * The four bars differ in height but share the middle y 30, for example 27 + 6 / 2 and 23 + 14 /
 * 2.
 */
export const VoiceControl = silhouette(
  'M13 7q11-6 22 0v3q-11 4-22 0Z',
  'M13 12.5q11 4 22 0V42q-11 6-22 0Z',
  box(17, 27, 2, 6),
  box(21, 23, 2, 14),
  box(25, 25, 2, 10),
  box(29, 28, 2, 4),
);
export const Watch = silhouette(
  'M18 1h12l2 9H16Z',
  'M16 38h16l-2 9H18Z',
  box(12, 11, 24, 26, 6),
  box(15, 14, 18, 20, 3.5),
  box(36, 18, 2.4, 6),
  'M23 18h2v5.5l4 2.5-1 1.7-5-3.1Z',
);
