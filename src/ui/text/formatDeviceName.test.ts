/*
 * Checks which space becomes a non-breaking one; a trailing space counts, as its last word has no
 * characters.
 */
import { formatDeviceName, NBSP } from './formatDeviceName';

test.each([
  ['TV', 'TV'],
  ['Porch Cam', 'Porch Cam'],
  ['Aurel Vista 55', `Aurel Vista${NBSP}55`],
  ['A 5 ', `A 5${NBSP}`],
])('only a short last word is bound to the one before it: "%s"', (name, formatted) => {
  expect(formatDeviceName(name)).toBe(formatted);
});
