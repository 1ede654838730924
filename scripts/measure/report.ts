export interface Figure {
  name: string;
  unit: 'kB' | 'ms';
  ours: number[];
  /** What it is compared with, and that one's values. */
  against: readonly [name: string, values: number[]];
  /** The highest ratio that passes; without one the figure is only told. */
  limit?: number;
}

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

/** Prints the medians side by side, and says whether all are within their limits. */
export function report(figures: Figure[]): boolean {
  const width = Math.max(...figures.map(({ name }) => name.length));
  const verdicts = figures.map(({ name, unit, ours, against: [otherName, others], limit }) => {
    const ratio = median(ours) / median(others);
    const isWithin = limit === undefined || ratio <= limit;
    const amount = (values: number[]) => `${median(values).toFixed(0).padStart(4)} ${unit}`;
    const verdict = limit === undefined ? '' : `  ${isWithin ? 'within' : 'OVER'} ${limit}`;
    console.log(
      `${name.padEnd(width)}  ${amount(ours)}  ${otherName.padStart(12)} ${amount(others)}  ${ratio.toFixed(2)}${verdict}`,
    );
    return isWithin;
  });
  return verdicts.every(Boolean);
}
