/*
 * Works with the devices of a home: one journey adds a device by search, renames it and deletes
 * it, the other moves along the band of names on a device's screen. Both open the list through the
 * same helper, which also deals with permission questions. What a journey adds it must remove,
 * because the next one finds the same list.
 */
import type { Page } from '@playwright/test';
import { answer, expect, expectScreen, openMyDevices, press, test } from '../journey';
import { openRegistered } from '../registered';

/** Journeys share Hana's devices, so each leaves the five that she starts with as they are. */
async function openDevices(page: Page, customer: Parameters<typeof openRegistered>[1]) {
  await openRegistered(page, customer);
  // A permission question can come up at different moments. Playwright runs this handler whenever
  // the button is in the way of an action or a check, so no step has to expect it.
  await page.addLocatorHandler(page.getByRole('button', { name: 'Allow', exact: true }), (allow) =>
    allow.click(),
  );
  await openMyDevices(page);
  // A device that was there from the start shows that the list has loaded.
  await expectScreen(page, 'Living room TV');
}

const choose = (page: Page, name: string) => page.getByRole('menuitem', { name }).click();

test('a device is found, added, renamed and deleted', async ({ page }) => {
  await openDevices(page, { tenant: 'home', carrier: 'qb_home_standard' });
  await press(page, 'Add Devices');
  await press(page, 'Add Manually');
  await page.getByRole('textbox', { name: 'Search for a device…' }).fill('beam');
  await page.getByRole('checkbox', { name: 'Aurel Beam 3' }).click();
  await expectScreen(page, 'Add Selected (1)');
  await press(page, 'Add Selected (1)');

  await expectScreen(page, 'Add additional devices at any time.');
  await answer(page, 'Not Now');
  await page.keyboard.press('Escape');
  await expect(page.getByText('NEW')).toBeVisible();
  await press(page, 'More options, Aurel Beam 3');
  await expectScreen(page, 'Delete Device');
  await choose(page, 'Rename Device');
  await page.getByRole('textbox', { name: 'Rename Device' }).fill('Soundbar');
  await expectScreen(page, 'Cancel');
  await press(page, 'Rename');

  // The button's label carries the device's name, so after the rename it is found only by the new
  // one.
  await press(page, 'More options, Soundbar');
  await choose(page, 'Delete Device');
  await press(page, 'Delete');
  await expect(page.getByText('Soundbar')).toBeHidden();
});

test('the band of names opens at the tapped device, follows a tap and snaps after a scroll', async ({
  page,
}) => {
  await openDevices(page, { tenant: 'plenvo', os: 'ios' });
  await press(page, 'Borealis Tide 8');
  // The \s also accepts a no-break space before the 8.
  await expectScreen(page, /For your Borealis Tide\s8/);
  await expectScreen(page, 'User Manuals');

  const band = page.getByTestId('device-carousel');
  await band.getByRole('button', { name: 'Living room TV' }).click();
  await expectScreen(page, 'Lifestyle Content');
  await expect(band.getByRole('button', { pressed: true })).toHaveText('Living room TV');

  // Wheel events go to whatever is under the mouse, so it must be over the band first.
  await band.hover();
  // The scroll of 60 pixels to the left only starts the move. The band has to settle by itself on
  // the neighbouring device, and the position is polled until it rests at 0.
  await page.mouse.wheel(-60, 0);
  await expectScreen(page, 'For your Meshway AX6000');
  await expect.poll(() => band.evaluate((row) => row.scrollLeft)).toBe(0);
  await press(page, 'More options');
  await expect(page.getByRole('menuitem', { name: 'Delete Device' })).toBeDisabled();
});
