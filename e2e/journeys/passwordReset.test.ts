/*
 * Resets a forgotten password by way of an e-mailed code, then signs in with the new one. An
 * expired code comes first, to show that the same field takes another try.
 */
import { answer, expect, expectScreen, fillIn, openApp, press, test } from '../journey';
import { agree } from '../onboarding';

test('a forgotten password is replaced with an e-mailed code', async ({ page }) => {
  const email = 'cora@example.com';
  // The time makes the password differ from one run to the next, so the sign-in at the end cannot
  // succeed with one left by an earlier run.
  const password = `Misty-Day${Date.now()}!`;

  await openApp(page, { tenant: 'qrvHome' });
  await press(page, 'I Have an Account');
  await agree(page);
  await expectScreen(page, 'Welcome back!');
  await press(page, 'Forgot Password');
  await expectScreen(page, 'Forgot your password?');
  await fillIn(page, { Email: email });
  await press(page, 'Continue');
  const code = page.getByRole('textbox');
  await code.fill('111111');
  await press(page, 'Continue');
  await expectScreen(page, 'Code has expired');
  await code.fill('123456');
  await press(page, 'Continue');
  await expectScreen(page, 'Create New Password');
  await fillIn(page, { Password: password, 'Confirm Password': password });
  await press(page, 'Continue');
  await expectScreen(page, 'Password has been reset.');
  await answer(page, 'Ok');

  // Only this sign-in proves that the reset took effect. It also needs the phone number, which the
  // reset never asked for.
  await fillIn(page, { Email: email, Password: password, 'Phone Number': '2025550103' });
  await press(page, 'Continue');
  await expect(page.getByRole('tab', { name: 'My Devices' })).toBeVisible();
});
