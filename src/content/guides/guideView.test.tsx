/*
 * Draws DefaultContentItemView with three tips and checks which of them ask for a rating, what
 * damaged ratings do, when closing the disclosure is stored and how the apology ends. Each test
 * goes through drawView, which fills in the props and returns them, so a test can change a few and
 * look into the mocks. Ratings must be stored before drawing, since the view reads them.
 */
import type { ComponentProps } from 'react';
import { phone } from '@/platform/phone/phone';
import { getValue, storeValue } from '@/services/storage/storedValues';
import { draw, pass, press, screen, settled, startApp } from '@/testing/app';
import { Sentiment } from '../feedback/Sentiment';
import { testItem } from '../lists/testItems';
import { DefaultContentItemView } from './DefaultContentItemView';

const tip = (id: string, userVisited: boolean) => ({
  ...testItem('LinkedLifestyleContentItem', id),
  userVisited,
});
/**
 * One tip for each case: opened and rated, opened but not rated, not opened. Only the second
 * should ask.
 */
const tips = [tip('rated', true), tip('opened', true), tip('new', false)];

/**
 * The changes are spread last, so they win over the defaults.
 */
async function drawView(changes: Partial<ComponentProps<typeof DefaultContentItemView>> = {}) {
  const props = {
    title: 'Tips & Tricks',
    content: tips,
    contentItems: tips,
    filter: { ticked: [], toggle: jest.fn(), apply: jest.fn(), reset: jest.fn() },
    isFilterButtonVisible: true,
    isVisible: false,
    loadingLinkedContentItem: null,
    isFeedbackVisible: false,
    isLoading: false,
    isFirstTimeThirdPartyDisclosureShown: true,
    onFilterPress: jest.fn(),
    hideContentFilter: jest.fn(),
    onContentItemPress: jest.fn(),
    onPressSentiment: jest.fn(),
    onContentRedirectSnackbarDismiss: jest.fn(),
    setFeedbackVisibility: jest.fn(),
    onShareFeedbackPress: jest.fn(),
    onShareFeedbackTimeout: jest.fn(),
    setFirstTimeThirdPartyDisclosureShown: jest.fn(),
    ...changes,
  };
  await draw(<DefaultContentItemView {...props} />);
  return props;
}

test('only a guide that was opened and never rated asks, until it is answered', async () => {
  await startApp({ registered: true });
  await storeValue('FEEDBACK_STORAGE_KEY', '["rated"]');
  const { onPressSentiment, onContentItemPress } = await drawView();
  expect(screen.getAllByText('Was this tip helpful?')).toHaveLength(1);
  await press('No');
  expect(onPressSentiment).toHaveBeenCalledWith(
    Sentiment.NEGATIVE,
    expect.objectContaining({ id: 'opened' }),
  );
  // An answer must not count as a press on the card around it.
  expect(onContentItemPress).not.toHaveBeenCalled();
  // onPressSentiment is a mock and the props stay as they were, so the question goes only because
  // the card remembers its own rating.
  expect(screen.queryByText('Was this tip helpful?')).toBeNull();
});

test('damaged ratings hide no guide', async () => {
  await startApp({ registered: true });
  // The bracket is never closed, so this does not parse as JSON.
  await storeValue('FEEDBACK_STORAGE_KEY', '[damaged');
  await drawView();
  expect(screen.getAllByText(/^About/)).toHaveLength(3);
});

// Only the row without changes stores the dismissal. While content is loading, or under the title
// Video Guides, the back button leaves nothing stored.
test.each([
  [{ isLoading: true }, null],
  [{ title: 'Video Guides' }, null],
  [{}, 'true'],
])('with %j the disclosure that the back button closes leaves %s stored', async (changes, stored) => {
  await drawView({ isFirstTimeThirdPartyDisclosureShown: false, ...changes });
  await settled(() => void phone.pressBack());
  expect(await getValue('content_sdk_first_time_disclosure')).toBe(stored);
});

test('the apology leads on by its button, and reports its time-out otherwise', async () => {
  await startApp({ registered: true });
  // Set before drawing, so that the apology's time-out starts on the fake clock.
  jest.useFakeTimers();
  const { onShareFeedbackPress, onShareFeedbackTimeout, setFeedbackVisibility } = await drawView({
    isFeedbackVisible: true,
  });
  await press('Share Feedback');
  expect(onShareFeedbackPress).toHaveBeenCalledTimes(1);
  expect(setFeedbackVisibility).toHaveBeenCalledWith(false);
  expect(onShareFeedbackTimeout).not.toHaveBeenCalled();
  // setFeedbackVisibility is a mock, so isFeedbackVisible stays true after the press. The apology
  // is therefore still drawn, and its time-out can still be reported.
  await pass(10_000);
  expect(onShareFeedbackTimeout).toHaveBeenCalledTimes(1);
});
