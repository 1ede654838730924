/*
 * Checks that the newest reading wins when two overlap and the one asked first is the last to
 * answer.
 */
import { drawHook, leaveAndReturn, settled } from '@/testing/app';
import { useReadOnFocus } from './useReadOnFocus';

test('an older answer doesn’t replace a newer one', async () => {
  const [older, newer] = [Promise.withResolvers<string>(), Promise.withResolvers<string>()];
  const read = jest.fn().mockReturnValueOnce(older.promise).mockReturnValueOnce(newer.promise);
  const { result } = await drawHook(() => useReadOnFocus(read));
  await leaveAndReturn();
  await settled(() => newer.resolve('new'));
  // Leaving and returning has started a second read, so this late answer must be dropped.
  await settled(() => older.resolve('old'));
  expect(result.current).toBe('new');
});
