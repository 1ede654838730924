/*
 * Tests the wide layout, in which a panel in the outer page sets up a phone that runs in a frame.
 * Choices in the panel restart the phone, and the two share one local storage, where the keys name
 * the system and the tenant. The outer page follows the phone's address and settings in turn.
 */
import { tenantIdentities } from '../../src/platform/whitelabel/tenantIdentities';
import { drive, expect, expectScreen, openApp, press, test } from '../journey';

test.use({ viewport: { width: 1440, height: 900 } });

test('a wide window shows a phone, which the panel beside it sets up', async ({ page }) => {
  const phone = page.frameLocator('iframe[title=Phone]');
  const tenant = (name: string) => page.getByRole('radio', { name, exact: true });
  const carriers = phone.getByRole('button', { name: 'trelmoor' });
  const storedKeys = () => page.evaluate(() => Object.keys(localStorage));

  await openApp(page);
  await expect(phone.getByText('Who referred you?')).toBeVisible();
  await expectScreen(page, 'To get in');
  expect((await phone.locator('#root').boundingBox())?.width).toBe(390);
  await expect(page.getByRole('group', { name: 'Tenant' }).getByRole('radio')).toHaveCount(
    Object.keys(tenantIdentities).length,
  );

  await tenant('Quenby Home').check();
  await page.getByRole('radio', { name: 'iOS' }).check();
  // The new prefix shows that the phone has restarted as the chosen one; its buttons are used only
  // after that.
  await expect.poll(storedKeys).toContainEqual(expect.stringContaining('phone/ios/home/'));
  await carriers.click();
  await expect(phone.getByRole('button', { name: 'I Have an Account' })).toBeVisible();
  // The first frame is the page itself, so the second is the phone.
  await expect.poll(() => page.url() === page.frames()[1]?.url()).toBe(true);

  // The mark lies among the phone's own keys: a reload must keep it, and a new phone must clear
  // it.
  const mark = 'phone/ios/home/mark';
  await page.evaluate((key) => localStorage.setItem(key, 'kept'), mark);
  await page.reload();
  await expect(tenant('Quenby Home')).toBeChecked();
  await expect(phone.getByRole('button').first()).toBeVisible();
  expect(await storedKeys()).toContain(mark);
  await press(page, 'New phone');
  await expect.poll(storedKeys).not.toContain(mark);
  await expect(carriers).toBeVisible();

  // This restart doesn't come from the panel's controls, yet they must show it.
  await drive(page, "restart({ tenant: 'qb3', locale: 'es-ES' })");
  await expect(tenant('Quenby Mobile')).toBeChecked();
  await expect(page.getByLabel('Language')).toHaveValue('es-ES');
  await page.getByLabel('Language').selectOption('English');
  await expect(phone.getByText('Who referred you?')).toBeVisible();
});
