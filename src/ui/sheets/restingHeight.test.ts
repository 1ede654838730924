/*
 * Checks how snap points turn into heights and at which height a released sheet comes to rest.
 */
import { heightAfterDrag, heightOf } from './restingHeight';

test.each([
  ['75%', 600],
  ['100%', 800],
  ['120%', 800],
  ['content', 300],
] as const)('a sheet at %s is %d high', (snapPoint, height) => {
  expect(heightOf(snapPoint, 300, 800)).toBe(height);
});

// Flicked up, 610 + 1 × 150 heads for 760, which is 40 from both 720 and 800; the earlier entry
// wins a tie.
test.each([
  ['let go near a resting height', 620, 0, 600],
  ['let go half-way down', 250, 0, 0],
  ['flicked down from its resting height', 580, -2.5, 0],
  ['flicked up', 610, 1, 720],
  ['dragged above the highest one', 900, 0, 800],
])('a sheet that is %s goes to the height that it nears', (_case, height, speed, expected) => {
  expect(heightAfterDrag(height, speed, [720, 600, 800, 0])).toBe(expected);
});
