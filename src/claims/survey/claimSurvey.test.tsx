// @system android
import { phone } from '@/platform/phone/phone';
import {
  answer,
  changeFeatures,
  currentRoute,
  expectConsole,
  fireEvent,
  goTo,
  openApp,
  press,
  screen,
  settled,
  tracked,
  trackedExtras,
} from '@/testing/app';

const uri = 'https://claims.example/file';
/**
 * The page sends the claim number as the number 55, yet the survey's screens are expected to
 * receive it as a string.
 */
const params = { claimNumber: '55', integration: 'JKV' };

/**
 * Fires an event on the web view as if the page at uri had caused it. The later spread lets a test
 * replace the url.
 */
const pageSays = (event: string, nativeEvent: object) =>
  settled(() =>
    fireEvent(screen.getByTestId('web-view'), event, { nativeEvent: { url: uri, ...nativeEvent } }),
  );
/**
 * The message carries the action and its arguments as one JSON string. It names no integration, so
 * the app has to add that itself.
 */
const takeSurvey = () =>
  pageSays('message', { data: JSON.stringify({ action: 'takeSurvey', args: { claimNumber: 55 } }) });
const pressBack = () => settled(() => phone.hardwareBack.press());

test('every answer is reported, an empty text too, and the survey ends on the dashboard', async () => {
  await openApp({ registered: true, route: 'ClaimsScreen', params: { uri } });
  await takeSurvey();
  // A scale from 0 to 10 has 11 ratings, and the highest comes first.
  expect(screen.getAllByRole('radio')).toHaveLength(11);
  expect(screen.getAllByRole('radio')[0]).toHaveTextContent('10 - Very Likely');
  expect(screen.getByTestId('next-btn')).toBeDisabled();
  // The press on 9 is replaced by the one on 0 before Next, so the first report must say 0. That
  // also proves that a rating of 0 counts as an answer.
  for (const choice of ['9', '0 - Not Likely', 'Next', '5 - Very Easy', 'Next', '2 - As Expected', 'Next']) {
    await press(choice);
  }
  await press('Submit');

  const claim = { 'Claim number': '55', Integration: 'JKV' };
  // Which holds the English question and not the translated header. The empty Result must be
  // present too, since nothing was typed before Submit.
  expect(trackedExtras('Claim survey submitted')).toEqual([
    { ...claim, Which: expect.stringMatching(/^Based on your experience today/), Rating: 0 },
    { ...claim, Which: 'How easy was it to file your claim today?', Rating: 5 },
    { ...claim, Which: 'How much time did it take you to file your claim?', Rating: 2 },
    { ...claim, Which: expect.stringMatching(/^Please list any additional feedback/), Result: '' },
  ]);
  expect(tracked('In app rating displayed')).toMatchObject([
    { extras: { 'Source event': 'Claims feedback submitted' } },
  ]);
  await press('Done');
  expect(currentRoute().name).toBe('DashboardScreen');
});

test('the survey knows its integration from the tracking page', async () => {
  await openApp({ registered: true, route: 'ClaimTracking', params: { uri } });
  await takeSurvey();
  expect(currentRoute().params).toEqual(params);
});

test('and also when the features have gone during the claim', async () => {
  await openApp({ registered: true, route: 'ClaimsScreen', params: { uri } });
  // The features vanish while the claims screen is open, and the screen is then visited again. The
  // survey must still receive the same integration.
  changeFeatures({ claimFilingFeature: null });
  await goTo('ClaimsScreen', { uri, hideBackButtonDialog: false });
  await takeSurvey();
  expect(currentRoute().params).toEqual(params);
});

test('the back button asks only once a question is answered, and ends the survey at the thanks', async () => {
  await openApp({ registered: true, route: 'ClaimsScreen', params: { uri } });
  await takeSurvey();
  await pressBack();
  // No dialog appears at the first question, as nothing has been answered there yet.
  expect(phone.showing).toBeUndefined();
  await goTo('ClaimsNPSEaseOfUseScreen', params);
  await pressBack();
  // Cancel must keep the user on the question; the next step depends on the survey still being
  // open.
  await answer('Cancel');
  expect(currentRoute().name).toBe('ClaimsNPSEaseOfUseScreen');
  await goTo('ClaimsNPSThankYouScreen', params);
  await pressBack();
  expect([currentRoute().name, phone.showing]).toEqual(['DashboardScreen', undefined]);
});

test.each(['DeviceStackNavigator', 'ToolsStackNavigator'] as const)(
  'in %s it ends on that tab’s first screen',
  async (tab) => {
    await openApp({ registered: true });
    await goTo(tab);
    // Noted before the claim opens, so the end is compared with the tab's real first screen and
    // not with a fixed name.
    const first = currentRoute().name;
    await goTo('ClaimsScreen', { uri });
    await goTo('ClaimsNPSThankYouScreen', params);
    await press('Done');
    expect(currentRoute().name).toBe(first);
    // Without this check the test would also pass if the tab had never been entered.
    expect(first).not.toBe('DashboardScreen');
  },
);

test('without an integration there is nothing to answer', async () => {
  // Announces the error that useSurveyStep logs when the integration is missing.
  expectConsole(/No expected params \(integration\) passed in to NPSRecommend/);
  await openApp({ registered: true, route: 'ClaimsNPSRecommendScreen', params: { claimNumber: '' } });
  expect(screen.queryByTestId('next-btn')).toBeNull();
});
