/*
 * Checks the carousel's layout for a viewport of 300, and which item is in view at a scroll
 * position.
 */
import { calculateOffsets, indexAt } from './offsets';

// In the last row, 612 wide, the rule for long rows would give item 2 the offset 252 and item 3
// only 212, so the fallback applies.
test.each([
  ['no items', [], { offsets: [], itemStart: [] }],
  ['one item', [90], { offsets: [0], itemStart: [0] }],
  ['a short row', [100, 140], { offsets: [0, 50], itemStart: [0, 100], rightSpacer: 110 }],
  [
    'a long row',
    Array(7).fill(200),
    { offsets: [0, 150, 350, 550, 750, 950, 1100], itemStart: [0, 200, 400, 600, 800, 1000, 1200] },
  ],
  [
    'a row whose offsets would run backwards',
    [232, 40, 40, 100, 200],
    { offsets: [0, 116, 252, 292, 362], itemStart: [0, 232, 272, 312, 412], rightSpacer: 50 },
  ],
])('the layout of %s', (_, widths, layout) => {
  expect(calculateOffsets(300, widths)).toEqual(layout);
});

test('an item is in view from 8 points before its offset', () => {
  expect([-9, -8, 92, 93, 5000].map((x) => indexAt([0, 100, 200], x))).toEqual([-1, 0, 0, 1, 2]);
});
