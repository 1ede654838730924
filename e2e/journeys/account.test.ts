/*
 * Walks a home customer through creating an account and then signing in to it from a newly opened
 * app. Both halves first make the mistake that a user might, a taken email or a wrong password,
 * and recover from it on the same screen.
 */
import { answer, expect, expectScreen, fillIn, openApp, press, test } from '../journey';
import { agree, newAddress } from '../onboarding';

test('a home customer creates an account and signs in to it on another phone', async ({ page }) => {
  const account = { Email: newAddress('ada'), Password: 'Windy-Day8!', 'Phone Number': '2025550177' };

  await openApp(page, { tenant: 'home' });
  await expectScreen(page, 'Who referred you?');
  await press(page, 'trelmoor');
  await expectScreen(page, 'Our users love Quenby Home!');
  await press(page, 'New Users');
  await agree(page);
  // The email after the spread replaces the account's own, so the first try meets an address that
  // is already taken.
  await fillIn(page, { 'First Name': 'Ada', 'Last Name': 'Moss', ...account, Email: 'cora@example.com' });
  await press(page, 'Create Account');
  await answer(page, 'Allow');
  await expectScreen(page, 'This email already exists. Please login.');
  await fillIn(page, { Email: account.Email });
  await press(page, 'Create Account');
  await expect(page.getByRole('tab', { name: 'My Devices' })).toBeVisible();

  await openApp(page, { tenant: 'home' });
  await press(page, 'trelmoor');
  await press(page, 'I Have an Account');
  await agree(page);
  await fillIn(page, { ...account, Password: 'Windy-Day9!' });
  await press(page, 'Continue');
  await answer(page, 'Allow');
  await expectScreen(page, 'Invalid email or password');
  // Only the password is typed again; the test relies on the form keeping the other fields after a
  // refusal.
  await fillIn(page, { Password: account.Password });
  await press(page, 'Continue');
  await expect(page.getByRole('tab', { name: 'My Devices' })).toBeVisible();
});
