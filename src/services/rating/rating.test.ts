/*
 * Plays launches, sessions, speed checks and single triggers through the real rating code, with
 * only the features mocked and the clock faked. Counts and history go through the app's own
 * storage code, so what one call stores decides what the next one does. The spies on
 * `requestReview` and `trackEvent` show who was asked and what analytics heard.
 */
import { type Features, noFeatures } from '@/config/features/featureTypes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { phone } from '@/platform/phone/phone';
import { storeReview } from '@/platform/storeReview';
import { analytics } from '../analytics/analytics';
import { appRating } from './appRating';
import {
  getTotalLaunchCount,
  incrementAndSaveLaunchCounts,
  isSpeedCheckEnabledForInAppRating,
} from './launchCounts';
import { startSessionDurationCounter, triggerAppRating } from './launchRating';
import { ReviewTrigger } from './reviewTriggers';
import { triggerHistory } from './triggerHistory';

let mockFeatures: Features;
// Jest lifts this call above the imports and lets the factory use outer variables only if their
// names start with `mock`. The variable is read at each call, so a test can replace the features
// at any time.
jest.mock('../features/features', () => ({ getFeatures: async () => mockFeatures }));

const withThreshold = (threshold: object): Features => ({
  ...noFeatures,
  isInAppRatingFeatureEnabled: true,
  inAppRatingThresold: threshold as Features['inAppRatingThresold'],
});

/**
 * `ask` loads `appRating` without anyone awaiting it; advancing by 0 ms lets those pending
 * promises run without moving the clock.
 */
const settled = () => jest.advanceTimersByTimeAsync(0);

async function launch(): Promise<void> {
  // Must come first: `triggerAppRating` waits for the increment that this call starts.
  incrementAndSaveLaunchCounts();
  await triggerAppRating(triggerHistory);
  await settled();
}

let prompts: jest.SpyInstance;
let events: jest.SpyInstance;

beforeEach(() => {
  phone.reset();
  jest.useFakeTimers({ now: new Date(2026, 4, 10) });
  mockFeatures = withThreshold({});
  // The spy still calls through, so the fake phone answers the request.
  prompts = jest.spyOn(storeReview, 'requestReview');
  events = jest.spyOn(analytics, 'trackEvent');
});

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('asks at one launch of each month: the one after the count that the server names', async () => {
  mockFeatures = withThreshold({ monthlyAppLaunchCount: 3 });
  const promptsAfter: number[] = [];
  for (const month of [4, 5]) {
    jest.setSystemTime(new Date(2026, month, 10));
    for (let count = 0; count < 5; count += 1) {
      await launch();
      promptsAfter.push(prompts.mock.calls.length);
    }
  }
  // In each month the first launch resets the count to 0 and the next ones make it 1, 2, 3, so the
  // fourth launch meets the threshold of 3. June's first launch raises May's 4 to 5 before the new
  // month sets it back to 0.
  expect(promptsAfter).toEqual([0, 0, 0, 1, 1, 1, 1, 1, 2, 2]);
  // The total is not part of the monthly reset: two months of 5 launches give 10.
  expect(await getTotalLaunchCount()).toBe(10);
});

test('never asks for launches when the server names no count', async () => {
  for (let count = 0; count < 3; count += 1) await launch();
  expect(prompts).not.toHaveBeenCalled();
});

test('asks once the session has lasted as long as the server says', async () => {
  mockFeatures = withThreshold({ averageSessionInSeconds: 90 });
  await startSessionDurationCounter(triggerHistory);
  await jest.advanceTimersByTimeAsync(89_000);
  expect(prompts).not.toHaveBeenCalled();
  // The 90th tick asks and clears the interval, so the many seconds after it add no prompt and
  // leave no timer.
  await jest.advanceTimersByTimeAsync(500_000);
  expect(prompts).toHaveBeenCalledTimes(1);
  expect(jest.getTimerCount()).toBe(0);
});

// One value for each guard: missing, not a whole number, and negative.
test.each([undefined, 0.5, -3])(
  'starts no timer for a session of %s seconds',
  async (averageSessionInSeconds) => {
    mockFeatures = withThreshold({ averageSessionInSeconds });
    await startSessionDurationCounter(triggerHistory);
    expect(jest.getTimerCount()).toBe(0);
  },
);

test('the third speed check of a month is the first to ask', async () => {
  // Starts the month and so stores a speed check count of 0, from which the checks make 1, 2, 3,
  // 4. With nothing stored, the first check would itself give 0 and the third only 2.
  await launch();
  const answers = [];
  for (let count = 0; count < 4; count += 1) answers.push(await isSpeedCheckEnabledForInAppRating());
  expect(answers).toEqual([false, false, true, true]);
});

test('each moment asks once a month, also when two ask at the same time', async () => {
  const ask = (trigger: ReviewTrigger) => appRating(false, trigger, triggerHistory);
  // Both add to the same stored history at once; the queue in `triggerHistory` keeps both
  // additions, so the two later calls find their trigger and stay silent.
  await Promise.all([ask(ReviewTrigger.BACKUP_COMPLETE), ask(ReviewTrigger.DEVICE_ADDED)]);
  await ask(ReviewTrigger.BACKUP_COMPLETE);
  await ask(ReviewTrigger.DEVICE_ADDED);
  expect(prompts).toHaveBeenCalledTimes(2);
  // Two prompts but one event, as `DEVICE_ADDED` has no entry in `ratingEvents`.
  expect(events.mock.calls).toMatchObject([
    [{ name: 'In app rating displayed', extras: { 'Source event': 'Backup Completed' } }],
  ]);
});

test('a prompt that fails may ask again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  phone.fail('storeReview.requestReview', new Error('Busy'));
  await appRating(false, ReviewTrigger.TRACK_CLAIM, triggerHistory);
  expect(events).not.toHaveBeenCalled();
  // The failed request never reached `addTrigger`, so the same trigger gets through in the same
  // month.
  await appRating(false, ReviewTrigger.TRACK_CLAIM, triggerHistory);
  expect(events).toHaveBeenCalledTimes(1);
});

test('asks nobody when the feature is off, but the menu always leads to the store', async () => {
  mockFeatures = noFeatures;
  // `restoreAllMocks` in `afterEach` puts the replaced property back.
  jest.replaceProperty(whiteLabelConfiguration, 'storePath', 'https://store.example/app');
  await appRating(false, ReviewTrigger.TRACK_CLAIM, triggerHistory);
  expect(prompts).not.toHaveBeenCalled();
  await appRating(true, ReviewTrigger.MENU_RATE_US, triggerHistory);
  expect(phone.received.opened).toEqual(['https://store.example/app']);
});
