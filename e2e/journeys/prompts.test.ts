/*
 * Covers two prompts that come up by themselves: an update that cannot be put off, and a request
 * for a rating that can.
 */
import { answer, drive, expect, expectScreen, press, test } from '../journey';
import { registerPhone } from '../onboarding';

test('a required update leads to the store and nowhere else', async ({ page }) => {
  await registerPhone(page, '2025550188');
  const alert = page.getByRole('alertdialog');
  await expectScreen(page, 'Update required');
  // Neither Escape nor Back may close the alert, since the answer below still needs its button.
  await page.keyboard.press('Escape');
  await drive(page, 'pressBack()');
  await answer(page, 'Go to App Store');
  await expect(alert).toBeVisible();
  await page.reload();
  await expect(alert).toBeVisible();
});

test('the second start of a month asks for a rating', async ({ page }) => {
  await registerPhone(page, '2025550189');
  // Registering was the first start, so this reload is the second.
  await page.reload();
  await expectScreen(page, 'Enjoying Quenby Mobile?');
  await answer(page, 'Not Now');
  await press(page, 'Device Help');
});
