import { answer, expect, expectScreen, press, test } from '../journey';
import { registerPhone } from '../onboarding';

test('a claim is filed on its page, which is not left by mistake', async ({ page }) => {
  await registerPhone(page);
  await press(page, 'File a Claim');
  await expectScreen(page, "We've got you covered");
  await press(page, 'Get Started');
  const claims = page.frameLocator('iframe');
  await claims.getByLabel('Cracked screen').check();
  await expectScreen(page, 'File a Claim');

  const back = page.getByRole('link', { name: 'Go back' });
  await back.click();
  await expectScreen(page, 'Are you sure you want to quit?');
  await answer(page, 'Cancel');
  await expect(claims.getByLabel('Cracked screen')).toBeChecked();
  await claims.getByLabel('When did it happen?').fill('2026-04-12');
  await claims.getByRole('button', { name: 'Submit claim' }).click();
  await expect(claims.getByText('We have your claim')).toBeVisible();
  await claims.getByRole('button', { name: 'Done' }).click();
  await expectScreen(page, 'How can we help you?');
});
