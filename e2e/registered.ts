import type { Page } from '@playwright/test';
import { expect, openApp } from './journey';

/** Takes a new Quenby phone to its dashboard the quickest way: by the number of its SIM. */
export async function registerPhone(page: Page, phoneNumber = '2025550143'): Promise<void> {
  await openApp(page, { tenant: 'qb3', os: 'android' });
  await page.getByRole('button', { name: 'Arvolt' }).click();
  await page.getByRole('button', { name: /Get Started/ }).click();
  for (const box of await page.getByRole('checkbox').all()) await box.click();
  await page.getByRole('button', { name: 'Agree & Continue' }).click();
  await page.getByText('None of the above').click();
  await page.getByRole('textbox', { name: 'Phone Number' }).fill(phoneNumber);
  await page.getByRole('button', { name: 'Submit' }).click();
  await expect(page.getByText('How can we help you?')).toBeVisible();
}
