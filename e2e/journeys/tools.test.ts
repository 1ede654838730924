/*
 * Runs a speed check and a malware scan and looks for both in the protection report, where the
 * speed must be the number that the check itself showed. A second test opens the tools of a
 * customer whose benefits are not active yet.
 */
import { drive, expect, expectScreen, press, test } from '../journey';
import { openRegistered } from '../registered';

test('a speed check and a scan show up in the protection report', async ({ page }) => {
  await openRegistered(page);
  await page.getByRole('tab', { name: /Tools/ }).click();
  await expectScreen(page, 'File Shield disabled');
  // Gives the report its count of scanned apps, without a walk through the scanner's screens.
  await drive(page, 'malwareSdk.runScheduledScan()');

  await press(page, /^Speed Check/);
  const check = page.frameLocator('iframe');
  await expect(check.getByRole('button', { name: 'Ask an expert' })).toBeVisible();
  await check.getByRole('button', { name: 'Start' }).click();
  // A measurement can take longer than the usual limit for an expectation.
  await expect(check.getByRole('button', { name: 'Check again' })).toBeVisible({ timeout: 15_000 });
  // Read after the check has finished, when the figure no longer moves. Text that is not a number
  // becomes `NaN` and fails the comparison below.
  const speed = Number(await check.locator('#speed').innerText());
  expect(speed).toBeGreaterThan(0);
  // Back brings up two notices, one after the other, and both have to be closed before the report
  // can be opened.
  await drive(page, 'pressBack()');

  await expectScreen(page, 'In the event that you lose your device');
  await press(page, 'Close');
  await expectScreen(page, 'Get to your tools faster!');
  await press(page, 'Got It!');

  await press(page, /^Protection Report/);
  await expectScreen(page, 'Total Speed Checks');
  await expect(page.getByText(`${speed} Mbps`).first()).toBeVisible();
  await expect(page.getByText(/^Total apps (and files )?scanned/)).toBeVisible();
});

test('a customer whose benefits are pending is told so', async ({ page }) => {
  await openRegistered(page, { tenant: 'z418', os: 'ios', phoneNumber: '2025550148' });
  await page.getByRole('tab', { name: /Tools/ }).click();
  await expectScreen(page, 'Access to your extra benefits is coming real soon.');
});
