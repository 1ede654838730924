export interface CarouselLayout {
  /** For each item, the scroll position at which it is the one in view. */
  offsets: number[];
  itemStart: number[];
  /** A blank after the row, so that the last offset can be reached. */
  rightSpacer?: number;
}

const sum = (widths: readonly number[]) => widths.reduce((total, width) => total + width, 0);
const startsOf = (widths: readonly number[]) => widths.map((_, index) => sum(widths.slice(0, index)));
const half = (width = 0) => width / 2;

/** Items in the middle of a long row are centred; those near an end show half of their outer neighbour. */
export function calculateOffsets(viewport: number, widths: readonly number[]): CarouselLayout {
  if (widths.length === 0 || viewport <= 0) return { offsets: [], itemStart: [] };
  if (widths.length === 1) return { offsets: [0], itemStart: [0] };
  const total = sum(widths);
  if (total < 2 * viewport) return calculateFallbackOffsets(viewport, widths);

  const itemStart = startsOf(widths);
  const offsets = itemStart.map((start, index) => {
    const width = widths[index] ?? 0;
    const centred = start - half(viewport) + half(width);
    if (centred < half(viewport)) return start - half(widths[index - 1]);
    if (centred > total - 1.5 * viewport) return start - viewport + width + half(widths[index + 1]);
    return centred;
  });
  const areRising = offsets.every((offset, index) => offset >= (offsets[index - 1] ?? -1));
  return areRising ? { offsets, itemStart } : calculateFallbackOffsets(viewport, widths);
}

/** Every item stands at the left, behind half of the one before it. */
function calculateFallbackOffsets(viewport: number, widths: readonly number[]): CarouselLayout {
  const itemStart = startsOf(widths);
  return {
    offsets: itemStart.map((start, index) => start - half(widths[index - 1])),
    itemStart,
    rightSpacer: viewport - (widths.at(-1) ?? 0) - half(widths.at(-2)),
  };
}

const TOLERANCE = 8;

/** The item in view at a scroll position; -1 before the first. */
export const indexAt = (offsets: readonly number[], x: number): number =>
  offsets.findIndex(
    (offset, index) =>
      offset - TOLERANCE <= x && x <= (offsets[index + 1] ?? Number.POSITIVE_INFINITY) - TOLERANCE,
  );

export const nearestOffset = (offsets: readonly number[], x: number): number =>
  offsets.reduce((best, offset) => (Math.abs(offset - x) < Math.abs(best - x) ? offset : best), 0);
