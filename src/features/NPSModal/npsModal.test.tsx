/*
 * Checks when the survey is due, and takes the modal through rating, reason and closing. The
 * feature flags come from a variable that a test can change, and the clock is faked, so ages are
 * exact and animations move on only when a test advances the time. Each test starts from a reset
 * phone with the survey enabled.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type Features, noFeatures } from '@/config/features/featureTypes';
import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { NPSModal } from './NPSModal';
import { shouldShowNPSModal } from './npsSurvey';

let mockFeatures: Features;
// The hook reads the variable at each call, so a test can assign other flags before it renders.
// Jest lifts this call above the imports and accepts an outer variable in the factory only if its
// name starts with `mock`.
jest.mock('@/services/features/features', () => ({ useFeatures: () => mockFeatures }));

const withSurvey: Features = { ...noFeatures, isNPSFeatureEnabled: true };
const day = 24 * 60 * 60 * 1000;

/** Long enough for every animation. */
const settled = () => act(() => jest.advanceTimersByTimeAsync(500));
const press = (testID: string) =>
  fireEvent.press(screen.getByTestId(testID, { includeHiddenElements: true }));
const question = () => screen.queryByText(/How likely are you/);

beforeEach(() => {
  phone.reset();
  jest.useFakeTimers();
  mockFeatures = withSurvey;
});

afterEach(() => jest.useRealTimers());

// The faked clock stands still between storing and checking, so the limit can be tested to the
// millisecond: at 365 days the survey is not due, 1 ms later it is.
test.each([
  ['nobody has rated', undefined, true],
  ['the last rating is exactly 365 days old', 365 * day, false],
  ['the last rating is older', 365 * day + 1, true],
])('who is asked when %s', async (_, age, isDue) => {
  if (age)
    await keyValueStore.setItem(storageKeys.npsSubmissionDate, new Date(Date.now() - age).toISOString());
  expect(await shouldShowNPSModal(withSurvey)).toBe(isDue);
  expect(await shouldShowNPSModal(noFeatures)).toBe(false);
});

test('takes a rating and a reason, and stays open until it is closed', async () => {
  const events = jest.spyOn(analytics, 'trackEvent');
  const onClose = jest.fn();
  await render(<NPSModal visible sourceEvent="Backup complete" onClose={onClose} />);
  await settled();
  expect(question()).toBeVisible();

  // Nothing is rated yet, so this press must not send an event.
  await press('nps-next-btn');
  expect(events).not.toHaveBeenCalled();

  const slider = screen.getByTestId('nps-slider');
  await fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  await press('nps-next-btn');
  await settled();
  expect(question()).toBeNull();
  // The rating alone settles that the survey is no longer due, before a reason is sent.
  expect(await shouldShowNPSModal(withSurvey)).toBe(false);

  await press('nps-submit-btn');
  await settled();
  expect(screen.getByText('Thank you for the feedback!')).toBeVisible();
  expect(events.mock.calls.map(([event]) => [event.name, event.extras])).toEqual([
    ['NPS rating submitted', { 'Source event': 'Backup complete', Rating: 4 }],
    ['NPS reason submitted', { 'Source event': 'Backup complete', Rating: 4, Reason: '' }],
  ]);

  // A count of one also shows that submitting the reason did not call `onClose` by itself.
  await press('nps-close-btn');
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('never shows where the server has no survey', async () => {
  mockFeatures = noFeatures;
  await render(<NPSModal visible sourceEvent="Backup complete" onClose={jest.fn()} />);
  await settled();
  expect(question()).toBeNull();
});
