/*
 * Takes an iPhone through the tests, the IMEI and the 'Find My' check to an approval, and then
 * past its expiry. The approval has to survive Back and a reload, but not the passing of time.
 */
import { expectScreen, fillIn, press, test } from '../journey';
import { openRegistered } from '../registered';

test('an iPhone is approved for an upgrade, until the approval runs out', async ({ page }) => {
  await openRegistered(page, { tenant: 'yelto', os: 'ios' });
  await expectScreen(page, 'Upgrade your phone with YELTO NEXT');
  await press(page, 'Start My Upgrade');
  await press(page, 'Pass');
  await press(page, 'Fail');
  await expectScreen(page, 'We detected a problem with your phone');
  await press(page, 'Retake Failed Tests');
  // Only the failed test is taken again, so a single Pass is enough here.
  await press(page, 'Pass');
  await expectScreen(page, 'Your phone is in good working order');
  await press(page, 'Continue');

  await expectScreen(page, "Enter your phone's IMEI");
  await fillIn(page, { IMEI: '350000020000002' });
  await press(page, 'Continue');
  await expectScreen(page, "'Find My' is on");
  await press(page, 'Check Again');
  await page.getByText(/this approval expires on \w+ \d+ at/).waitFor();
  await page.goBack();
  await page.getByText('Locate a YELTO store').waitFor();
  await page.reload();
  await expectScreen(page, 'Congratulations, your phone is approved for an upgrade!');

  // Only the browser's clock moves, by 25 hours. The reload makes the app judge the approval by
  // the new time.
  await page.clock.setFixedTime(Date.now() + 25 * 60 * 60 * 1000);
  await page.reload();
  await expectScreen(page, 'Sorry, your upgrade approval expired');
  await press(page, 'Start Over');
  await expectScreen(page, 'Upgrade your phone with YELTO NEXT');
});
