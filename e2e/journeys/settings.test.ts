/*
 * Signs a registered customer out, after cancelling once, and checks that the app starts from the
 * choice of partner.
 */
import { answer, expectScreen, press, test } from '../journey';
import { registerPhone } from '../onboarding';

test('who signs out starts again as a new user, also after a restart', async ({ page }) => {
  await registerPhone(page);
  await press(page, 'Settings');
  await expectScreen(page, 'Share your feedback');
  await press(page, 'Account');
  await expectScreen(page, '2025550143');
  await press(page, 'Sign Out');
  // Cancelling must leave the customer signed in, with the button still there for the second try.
  await answer(page, 'Cancel');
  await press(page, 'Sign Out');
  await expectScreen(page, 'Are you sure you want to sign out?');
  await answer(page, 'Sign Out');
  await expectScreen(page, 'Who referred you?');
  // Shows that the registration is gone from storage too, and not just from the running page.
  await page.reload();
  await expectScreen(page, 'Who referred you?');
});
