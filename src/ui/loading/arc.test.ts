/*
 * Checks the path strings from describeArc with decimals rounded, since floating-point sines and
 * cosines seldom give exact whole coordinates.
 */
import { describeArc } from './arc';

const rounded = (path: string) => path.replace(/-?\d+\.\d+/g, (number) => String(Math.round(Number(number))));

// From 315 to 45 the difference is -270, so the large-arc flag is 0; from 0 to 270 it is 1.
test.each([
  [315, 45, 'M 171 29 A 100 100 0 0 0 29 29'],
  [0, 270, 'M 0 100 A 100 100 0 1 0 100 0'],
])('the arc from %d to %d degrees', (start, end, path) => {
  expect(rounded(describeArc(100, 100, 100, start, end))).toBe(path);
});
