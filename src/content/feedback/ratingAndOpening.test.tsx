/*
 * Tests a rating from its submission to the stored list of rated ids, and two neighbours of it:
 * the stored first-time flag and the delayed load of a linked item. Hooks are drawn within the
 * test app, and stored values are set and read back through the app's own storage helpers.
 */
import { act } from '@testing-library/react-native';
import type { ContentItem } from '@/config/contentItem';
import { getValue, storeValue } from '@/services/storage/storedValues';
import { drawHook, expectConsole, settled, startApp } from '@/testing/app';
import { useLinkedContentItemLoad } from '../lists/useLinkedContentItemLoad';
import {
  FIRST_TIME_DISCLOSURE,
  useContentSdkFirstTimeDisclosureAsyncStorage,
} from '../overlays/firstTimeFlags';
import { FEEDBACK_STORAGE_KEY, storeFeedbackId } from './ratedItems';
import { Sentiment } from './Sentiment';
import { useInitialFeedback } from './useInitialFeedback';

const device = { brand: 'Orbelin', model: 'Nova 9', deviceName: 'Mine' };

test('a rating that the server took is remembered, one that it refused isn’t', async () => {
  const { result } = await drawHook(useInitialFeedback, { registered: true });
  const { submit } = result.current;
  await settled(() => submit({ sentiment: Sentiment.POSITIVE, contentItemId: 'wet', device }));
  expect(result.current.state).toEqual({
    type: 'Success',
    contentItemFeedback: { id: expect.any(String), contentItemId: 'wet', device },
  });
  const refusing = { ...device, model: 'Test Feedback Fails' };
  await settled(() => submit({ sentiment: Sentiment.NEGATIVE, contentItemId: 'frozen', device: refusing }));
  // Functions are equal here only if they are the same one, so this also checks that `submit` has
  // kept its identity since the first render.
  expect(result.current).toEqual({ submit, state: { type: 'Failure' } });
  // `submit` doesn't wait for the list to be written, so the list is read after both submissions
  // have settled.
  expect(await getValue(FEEDBACK_STORAGE_KEY)).toBe('["wet"]');
});

// Each call reads the list, appends and writes. Without the queue all three could read the same
// start, and the last write would win with a single id. In turn, null grows to ["a"], ["a","b"]
// and ["a","b","a"], as duplicates are kept. An object and broken JSON both fail the array check
// and stay untouched.
test.each([
  [null, '["a","b","a"]'],
  ['{"a":1}', '{"a":1}'],
  ['[damaged', '[damaged'],
])('three ratings at once turn the stored list %j into %s', async (before, after) => {
  await startApp({ registered: true });
  await storeValue(FEEDBACK_STORAGE_KEY, before);
  await Promise.all(['a', 'b', 'a'].map(storeFeedbackId));
  expect(await getValue(FEEDBACK_STORAGE_KEY)).toBe(after);
});

test.each([
  ['true', true],
  ['false', false],
  ['yes', false],
])('the stored flag %j reads as %s', async (stored, isShown) => {
  if (stored === 'yes') expectConsole(/Unable to fetch first time disclosure/);
  await startApp({ registered: true });
  await storeValue(FIRST_TIME_DISCLOSURE, stored);
  const { result } = await drawHook(useContentSdkFirstTimeDisclosureAsyncStorage);
  expect(result.current).toMatchObject({ isFirstTimeThirdPartyDisclosureShown: isShown, isLoading: false });
});

test('a linked item loads 100 ms after its first tap; another one takes its place, and an abort ends it', async () => {
  // Two objects with the same id, so that `toBe` can tell which of them is loading.
  const [first, second] = [{ id: 'a' }, { id: 'a' }] as [ContentItem, ContentItem];
  const { result } = await drawHook(() => useLinkedContentItemLoad());
  // Switched on after the hook is drawn, so that only the waits below depend on the fake clock.
  jest.useFakeTimers();
  async function loadingAfter(action: () => void, wait: number) {
    await act(async () => action());
    await act(() => jest.advanceTimersByTimeAsync(wait));
    return result.current.loadingLinkedContentItem;
  }
  const tap = (item: ContentItem) => () => result.current.loadLinkedContentItem(item);
  const abort = result.current.abortLoadingLinkedContentItem;

  // The second tap on the same item doesn't start the delay again: 60 ms and 40 ms add up to the
  // 100.
  expect(await loadingAfter(tap(first), 60)).toBeNull();
  expect(await loadingAfter(tap(first), 40)).toBe(first);
  // The new item ends the loading of the first at once and is itself still 40 ms short. The abort
  // then stops it for good, so that even 200 ms bring nothing, and the last tap needs its full 100
  // ms.
  expect(await loadingAfter(tap(second), 60)).toBeNull();
  expect(await loadingAfter(abort, 200)).toBeNull();
  expect(await loadingAfter(tap(second), 100)).toBe(second);
});
