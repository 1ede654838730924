import { ring, roundedBox } from '@/ui/illustrations/pieces/shapes';

/** Paths on a grid of 48 by 48. */
export type Drawing = readonly [
  /** Filled. */
  body: string,
  /** Lines on the body. */
  details: string,
  /** Lines beside it: legs, cables, waves. */
  limbs?: string,
];

export const box = (x: number, y: number, width: number, height: number, corner = 3): string =>
  roundedBox(x, y, width, height, corner);

/** A row of lamps or buttons. */
export const dots = (y: number, ...xs: number[]): string => xs.map((x) => ring(x, y, 0.4)).join('');

export const waves = (x: number, y: number): string =>
  `M${x - 4} ${y}a6 6 0 0 1 8 0M${x - 7.5} ${y - 4}a11 11 0 0 1 15 0`;

export const play = (x: number, y: number): string => `M${x - 3} ${y - 4.5}v9l7.5-4.5Z`;
