/*
 * Takes a new customer through sign-up with a one-time code, from the welcome screens to the tabs
 * of the app. A wrong code is tried before the right one, and a restart comes between the verified
 * code and the confirmation of the account. The password is set last, after one that is too short.
 */
import { answer, expect, expectScreen, fillIn, openApp, press, test } from '../journey';
import { agree, newAddress } from '../onboarding';

test('a customer proves who they are with a code, and goes on after a restart', async ({ page }) => {
  // Kept in a constant because the address that is typed in is looked for on two later screens.
  const email = newAddress('tess');

  await openApp(page, { tenant: 'qrvHome', os: 'ios' });
  await expectScreen(page, 'Our users love Tarsko Fendric!');
  await press(page, 'New Users');
  await expectScreen(page, 'Stay connected with tech support.');
  await press(page, 'Allow');
  await answer(page, 'Allow');
  await agree(page);

  await expectScreen(page, /the Primary Account Holder/);
  await fillIn(page, { Email: email });
  await press(page, 'Continue');
  await expectScreen(page, 'How would you like to verify your account?');
  await press(page, 'Send Code');
  // The locator has no name, so it works only while the screen has a single text box. It is looked
  // up again at each use.
  const code = page.getByRole('textbox');
  await code.fill('654321');
  await press(page, 'Continue');
  await expectScreen(page, 'This code is not right. Please try again.');
  // The focus must be back in the field, so that the customer can type again at once. `fill` then
  // replaces the wrong digits.
  await expect(code).toBeFocused();
  await code.fill('123456');
  await press(page, 'Continue');

  await expect(page.getByText('Confirm your account information')).toBeVisible();
  // After the restart the next thing expected is the address to confirm, with no second code in
  // between.
  await page.reload();
  await expectScreen(page, email);
  await press(page, 'Confirm');
  await expectScreen(page, 'Physical Address');
  await press(page, 'Confirm');

  await expectScreen(page, 'Create New Password');
  await fillIn(page, { Password: 'short' });
  await press(page, 'Continue');
  await expect(page.getByText('Create New Password')).toBeVisible();
  await fillIn(page, { Password: 'Windy-Day8!' });
  await press(page, 'Continue');
  await expectScreen(page, email);
  await press(page, 'Continue');
  await expect(page.getByRole('tab', { name: 'My Devices' })).toBeVisible();
});
