/*
 * Deletes the account from the settings, with the typed word that the last step asks for, and
 * expects the app to begin anew.
 */
import { expect, expectScreen, fillIn, press, test } from '../journey';
import { openRegistered } from '../registered';

test('a customer deletes the app account, and is back at the first run', async ({ page }) => {
  await openRegistered(page);
  await press(page, 'Settings');
  await press(page, 'Account');
  await press(page, 'Delete App Account');
  await expectScreen(page, 'Deleting your app account will:');
  await press(page, 'Delete Account');
  await expectScreen(page, 'Delete App Account?');
  await fillIn(page, { 'To delete your account': 'DELETE' });
  await press(page, 'Delete');
  // Either start screen will do. Without first(), several matching cards would fail the check.
  await expect(
    page
      .getByTestId(/^carrier-card-/)
      .or(page.getByRole('button', { name: /Get Started/ }))
      .first(),
  ).toBeVisible();
});
