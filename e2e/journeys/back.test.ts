/*
 * Checks what the browser's Back closes at each layer: an open chat, a date picker inside the
 * claim page's frame, then the claim itself, where a question comes first. A second journey loses
 * the connection just before a claim is submitted and sends the same form again. Both start from a
 * newly registered phone.
 */
import { answer, expect, expectScreen, press, test } from '../journey';
import { registerPhone } from '../onboarding';

test('the browser’s Back is the phone’s: it closes what is open, and asks before a claim is lost', async ({
  page,
}) => {
  await registerPhone(page);
  await press(page, 'Live Support');
  await expect(page.getByText('Tech Support')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Tech Support')).toBeHidden();

  await press(page, 'File a Claim');
  await press(page, 'Get Started');
  const claim = page.frameLocator('iframe[title="Web page"]');
  await claim.getByText('Water damage').click();
  const day = claim.getByLabel('When did it happen?');
  await day.fill('2026-12-01');
  await day.evaluate((field: HTMLInputElement) => field.showPicker());
  await page.goBack();
  // An input matches :open while its picker shows, so a count of 0 means that Back closed the
  // picker. The click on the next line needs the claim to be still there.
  await expect(claim.locator('input:open')).toHaveCount(0);
  await claim.getByText('Water damage').click();
  await page.goBack();
  await answer(page, 'Cancel');
  await expect(claim.getByLabel('Water damage')).toBeChecked();

  // The page's own steps are none of the browser's either.
  await claim.getByRole('button', { name: 'Submit claim' }).click();
  await claim.getByText('We have your claim').waitFor();
  await page.goBack();
  await answer(page, 'Quit');
  await expectScreen(page, 'How can we help you?');
});

test('a claim that is sent without a connection can be tried again', async ({ page }) => {
  await registerPhone(page);
  await press(page, 'File a Claim');
  await press(page, 'Get Started');
  const claim = page.frameLocator('iframe[title="Web page"]');
  await claim.getByText('Water damage').click();
  await claim.getByLabel('When did it happen?').fill('2026-12-01');
  // Offline holds for the whole browser context, the frame included. The form is loaded and filled
  // before it, and it is lifted before the second submit.
  await page.context().setOffline(true);
  await claim.getByRole('button', { name: 'Submit claim' }).click();
  await press(page, 'Retry');
  await page.context().setOffline(false);
  await claim.getByRole('button', { name: 'Submit claim' }).click();
  await expect(claim.getByText('We have your claim')).toBeVisible();
});
