/*
 * Checks who is due for the survey, the way through its pages, and how it gives way to the
 * question for a rating. The due date is tested on the function alone, the rest on the drawn modal
 * with its events and stored date.
 */
import { type Features, noFeatures } from '@/config/features/featureTypes';
import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { whileAsking } from '@/services/rating/ratingQuestion';
import { draw, fireEvent, press, screen, settled, tracked } from '@/testing/app';
import { NPSModal } from './NPSModal';
import { shouldShowNPSModal } from './survey/npsSurvey';

/**
 * The survey is the only feature switched on, so nothing else can affect the answer.
 */
const withSurvey: Features = { ...noFeatures, isNPSFeatureEnabled: true };
const day = 24 * 60 * 60 * 1000;

/**
 * Gives null both when the survey is closed and when its first page has slid away, as hidden
 * elements aren't found.
 */
const question = () => screen.queryByText(/How likely are you/);

test.each([
  ['nobody has rated', undefined, true],
  ['the last rating is exactly 365 days old', 365 * day, false],
  ['the last rating is older', 365 * day + 1, true],
])('who is asked when %s', async (_, age, isDue) => {
  // The clock has to stand still: one millisecond more would turn an age of exactly 365 days into
  // an older one.
  jest.useFakeTimers();
  if (age)
    await keyValueStore.setItem(storageKeys.npsSubmissionDate, new Date(Date.now() - age).toISOString());
  expect(await shouldShowNPSModal(withSurvey)).toBe(isDue);
  expect(await shouldShowNPSModal(noFeatures)).toBe(false);
});

test('takes a rating and a reason, and stays open until it is closed', async () => {
  const onClose = jest.fn();
  await draw(<NPSModal visible sourceEvent="Backup complete" onClose={onClose} />, { registered: true });
  expect(question()).toBeVisible();

  // The slider is untouched, so the button is disabled and nothing may be sent.
  await press('nps-next-btn');
  expect(tracked()).toEqual([]);

  const slider = screen.getByTestId('nps-slider');
  // One step down from the initial 5 gives the 4 that the events below carry.
  await fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  await press('nps-next-btn');
  expect(question()).toBeNull();
  // The date is stored with the rating already, yet the survey goes on to its next page.
  expect(await shouldShowNPSModal(withSurvey)).toBe(false);

  // The reason is optional and goes out as an empty string.
  await press('nps-submit-btn');
  expect(screen.getByText('Thank you for the feedback!')).toBeVisible();
  expect(tracked().map((event) => [event.name, event.extras])).toEqual([
    ['NPS rating submitted', { 'Source event': 'Backup complete', Rating: 4 }],
    ['NPS reason submitted', { 'Source event': 'Backup complete', Rating: 4, Reason: '' }],
  ]);

  await press(screen.getByTestId('nps-close-btn', { includeHiddenElements: true }));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('waits until the question for a rating is answered, and then stays through another one', async () => {
  const first = Promise.withResolvers<void>();
  // The question for a rating counts as asked until this promise is resolved.
  void whileAsking(() => first.promise);
  await draw(<NPSModal visible sourceEvent="Backup complete" onClose={jest.fn()} />, { registered: true });
  expect(question()).toBeNull();
  await settled(first.resolve);
  expect(question()).toBeVisible();

  const second = Promise.withResolvers<void>();
  // A question that comes later must not close a survey that is open.
  await settled(() => void whileAsking(() => second.promise));
  expect(question()).toBeVisible();
  second.resolve();
});

// The screen wants the survey here, so only the missing feature can hold it back.
test('never shows where the server has no survey', async () => {
  await draw(<NPSModal visible sourceEvent="Backup complete" onClose={jest.fn()} />, {
    registered: true,
    features: noFeatures,
  });
  expect(question()).toBeNull();
});
