/*
 * Checks that `withoutGaps` drops null entries from lists at any depth but keeps fields that are
 * null.
 */
import { withoutGaps } from './withoutGaps';

test('only the lists of an answer lose their null entries', () => {
  const answer = { user: null, claims: [null, { id: 1, notes: ['a', null], provider: null }] };
  expect(withoutGaps(answer)).toEqual({ user: null, claims: [{ id: 1, notes: ['a'], provider: null }] });
  expect(withoutGaps(null)).toBeNull();
});
