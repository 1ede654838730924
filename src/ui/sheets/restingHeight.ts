/** Where a sheet rests: a share of the screen's height, or the height of its content. */
export type SnapPoint = `${number}%` | 'content';

export const heightOf = (snapPoint: SnapPoint, contentHeight: number, available: number): number =>
  snapPoint === 'content'
    ? Math.min(contentHeight, available)
    : (Math.min(Number.parseFloat(snapPoint), 100) / 100) * available;

const foresight = 150;

/** The resting height nearest to where a released sheet is heading; `speed` is in points a millisecond, upwards. */
export function heightAfterDrag(height: number, speed: number, restingHeights: readonly number[]): number {
  const target = height + speed * foresight;
  return restingHeights.reduce((nearest, resting) =>
    Math.abs(resting - target) < Math.abs(nearest - target) ? resting : nearest,
  );
}
