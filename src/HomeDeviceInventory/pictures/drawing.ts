/** Paths on a grid of 48 by 48. */
export type Drawing = readonly [
  /** Filled. */
  body: string,
  /** Lines on the body. */
  details: string,
  /** Lines beside it: legs, cables, waves. */
  limbs?: string,
];

export const box = (x: number, y: number, width: number, height: number, corner = 3): string => {
  const turn = (dx: number, dy: number) => `a${corner} ${corner} 0 0 1 ${dx * corner} ${dy * corner}`;
  const [across, down] = [width - 2 * corner, height - 2 * corner];
  return `M${x + corner} ${y}h${across}${turn(1, 1)}v${down}${turn(-1, 1)}h${-across}${turn(-1, -1)}v${-down}${turn(1, -1)}Z`;
};

export const ring = (x: number, y: number, radius: number): string =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 1 ${2 * radius} 0a${radius} ${radius} 0 1 1 ${-2 * radius} 0Z`;

/** A row of lamps or buttons. */
export const dots = (y: number, ...xs: number[]): string => xs.map((x) => ring(x, y, 0.4)).join('');

export const waves = (x: number, y: number): string =>
  `M${x - 4} ${y}a6 6 0 0 1 8 0M${x - 7.5} ${y - 4}a11 11 0 0 1 15 0`;

export const play = (x: number, y: number): string => `M${x - 3} ${y - 4.5}v9l7.5-4.5Z`;
