/*
 * Plays trade-ins from the first estimate to the end: finding an account that may have the credit,
 * trading in a phone, and declining the offer for a watch. The later steps depend on the answers
 * given earlier, so the order of the replies matters. Both full trade-ins end where they began, at
 * the question of what to trade in.
 */
import { answer, expectScreen, fillIn, openApp, press, test } from '../journey';
import { agree } from '../onboarding';
import { openRegistered } from '../registered';

test('a trade-in starts with how it works and with an account that may have the credit', async ({ page }) => {
  // The number is repeated by default, and a second argument makes the two fields differ.
  const enter = (number: string, repeated = number) =>
    fillIn(page, { 'Mobile Number': number, 'Confirm Your Mobile Number': repeated });

  await openApp(page, { tenant: 'brelvin' });
  await expectScreen(page, 'Get an estimate');
  await press(page, 'Next');
  await expectScreen(page, 'Receive your credit');
  await press(page, 'Continue');
  await agree(page);

  // Three tries follow: two numbers that differ, a matching pair without access to the trade-in,
  // and a pair that is accepted.
  await enter('2025550184', '2025550148');
  await press(page, 'Submit');
  await expectScreen(page, "The mobile number didn't match");
  await answer(page, 'cancel');
  // The fields match this time, so the refusal is about the account and not about the typing.
  await enter('2025550184');
  await press(page, 'Submit');
  await expectScreen(page, 'Trade-In Unavailable');
  await press(page, 'Got It');
  await expectScreen(page, 'What’s your mobile number?');
  await enter('2025550143');
  await press(page, 'Submit');
  await expectScreen(page, 'What are you trading in today?');
});

test('a phone is traded in, and a restart on the way loses nothing', async ({ page }) => {
  await openRegistered(page, { tenant: 'brelvin' });
  await expectScreen(page, 'What are you trading in today?');
  await press(page, 'Continue');
  await expectScreen(page, 'How to find IMEI');
  await fillIn(page, { 'Enter Your IMEI': '351000010000003' });
  await press(page, 'Continue');
  await expectScreen(page, 'What make and model');
  await press(page, /^Choose your storage capacity/);
  await page.getByText('256GB').click();
  await press(page, 'Continue');
  // The estimate before the phone has been tested. It falls to $352 further down, a fifth less,
  // after one test has failed.
  await expectScreen(page, '$440');
  // Only one tap of two counts: the next screen's button has come under the finger.
  await page.getByRole('button', { name: 'Continue', exact: true }).dblclick();
  await expectScreen(page, 'What to expect:');
  await press(page, 'Start My Trade-In');
  // The first three replies are verdicts on tests, the other four answer questions. The single
  // Fail is what puts a test under the heading expected next.
  for (const verdict of ['Pass', 'Fail', 'Pass', 'Yes', 'Yes', 'Yes', 'Yes']) await press(page, verdict);
  await expectScreen(page, 'Failed Tests:');
  await press(page, 'View Final Trade-In Value');
  await expectScreen(page, '$352');
  await press(page, 'Proceed With Offer');
  await expectScreen(page, 'How to reset your phone');

  // The offer must come back as it was, with neither the tests nor the questions asked again.
  await page.reload();
  await press(page, 'Proceed With Offer');
  await press(page, 'Continue');
  await expectScreen(page, 'Locate a store');
  await page.getByRole('checkbox').click();
  await press(page, 'Complete & Accept Offer');
  await expectScreen(page, 'Reference number');
  // Going back after the offer has been accepted must still leave a way to finish.
  await page.goBack();
  await press(page, 'Finish');
  await press(page, 'Done');
  await press(page, 'Close browser');
  // The finished trade-in is cleared away, and a new one can begin.
  await expectScreen(page, 'What are you trading in today?');
});

test('a watch that is still paired is kept after all', async ({ page }) => {
  await openRegistered(page, { tenant: 'brelvin', os: 'ios' });
  await page.getByRole('radio', { name: 'Smartwatch' }).click();
  await press(page, 'Continue');
  // This serial number is not recognised. The one entered after the notice leads on to the details
  // of the watch.
  await fillIn(page, { 'Enter Your Serial Number': '351000070000000' });
  await press(page, 'Continue');
  await expectScreen(page, 'IMEI or Serial Number Not Recognized');
  await press(page, 'Got It');
  await fillIn(page, { 'Enter Your Serial Number': '350000010000004' });
  await press(page, 'Continue');
  await expectScreen(page, 'Case Type');
  await press(page, 'Continue');
  // One reply is No, and the final value is offered all the same.
  for (const reply of ['Yes', 'No', 'Yes', 'Yes']) await press(page, reply);
  await press(page, 'View Final Trade-In Value');
  await press(page, 'Proceed With Offer');
  await press(page, 'Continue');
  await expectScreen(page, 'Your watch is not unpaired');
  // Screens underneath may keep a hidden Back button, so only visible ones count. There is no
  // `last()` here, so exactly one may be visible.
  await page.getByLabel(/back/i).filter({ visible: true }).click();
  // Back from the notice returns to the offer, which can still be declined there.
  await press(page, 'Decline Offer');
  await press(page, 'Yes');
  await expectScreen(page, 'Why did you decline the offer?');
  // Sent without choosing a reason, so the form must not insist on one.
  await press(page, 'Submit');
  await press(page, 'Done');
  await press(page, 'Close browser');
  await expectScreen(page, 'What are you trading in today?');
});
