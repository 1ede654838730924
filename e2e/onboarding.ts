import type { Page } from '@playwright/test';
import { drive, expect, expectScreen, openApp, press } from './journey';

export async function agree(page: Page): Promise<void> {
  await expectScreen(page, 'We want you to understand how we handle your data.');
  await tickAll(page);
}

async function tickAll(page: Page): Promise<void> {
  await page.getByRole('checkbox').first().waitFor();
  for (const box of await page.getByRole('checkbox').all()) await box.check();
  await press(page, 'Agree & Continue');
}

/** An e-mail address that nobody has signed up with. */
export const newAddress = (name: string) => `${name}.${Date.now()}@example.com`;

/** Takes a new Quenby phone to its dashboard the quickest way: by a phone number. */
export async function registerPhone(
  page: Page,
  phoneNumber = '2025550143',
  { coachMark = false } = {},
): Promise<void> {
  await openApp(page, { tenant: 'qb3', os: 'android', coachMark });
  await press(page, 'Arvolt');
  await drive(page, "prepareAnswer('notifications', 'grant')");
  await press(page, /Get Started/);
  await tickAll(page);
  await page.getByText('None of the above').click();
  await page.getByRole('textbox', { name: 'Phone Number' }).fill(phoneNumber);
  await press(page, 'Submit');
  await expect(page.getByText('How can we help you?')).toBeVisible();
}
