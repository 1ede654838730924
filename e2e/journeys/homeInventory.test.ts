/*
 * Covers an inventory whose devices are added by search and need no tests. One journey checks the
 * warning when no phone is among them, one takes a speaker from adding to removal, and one
 * attaches a receipt to a printer. The speaker is removed at the end, while the printer stays and
 * so needs a name of its own.
 */
import { makePdf } from '../../backend/core/pdf';
import { answer, expect, expectScreen, fillIn, openMyDevices, press, test } from '../journey';
import { openRegistered } from '../registered';

test('a home customer whose inventory holds no phone is told so on the dashboard', async ({ page }) => {
  await openRegistered(page, { tenant: 'ulmoraTotalDeviceProtection', account: 'collector@example.com' });
  await expectScreen(page, 'Your mobile phone’s not covered!');
});

test('a device is found, added, renamed and removed', async ({ page }) => {
  await openRegistered(page, { tenant: 'qrvHome', os: 'ios' });
  await openMyDevices(page);
  await press(page, /^Search and add devices/);
  await fillIn(page, { 'eg. Amazon Echo': 'Finch &' });
  await expectScreen(page, 'Song+ Smart Speaker');
  // The plus is escaped, as it would otherwise mean one or more of the g before it.
  await press(page, /Song\+ Smart Speaker/);
  await press(page, 'Add Device');
  await expectScreen(page, 'Give your device a nickname');
  await fillIn(page, { 'Device Nickname': 'Hall Speaker' });
  await press(page, 'Add');
  await expectScreen(page, 'Song+ Added to Your Inventory');

  await press(page, 'Edit');
  await fillIn(page, { 'Device Nickname': 'Attic Speaker' });
  await press(page, 'Save');
  // The button's going shows that the editing is over, so that Back leaves the device and not the
  // form.
  await expect(page.getByRole('button', { name: 'Save' })).toBeHidden();
  await page.goBack();
  await press(page, /^Attic Speaker/);

  await press(page, 'Remove Device');
  await expectScreen(page, 'Remove Device?');
  // Back closes only the question. The device stays open beneath it, and its removal can be asked
  // for again.
  await page.goBack();
  await press(page, 'Remove Device');
  // The name to type is the new one, so the rename must have taken effect here too.
  await fillIn(page, { 'To remove this Device': 'Attic Speaker' });
  await answer(page, 'Remove');
  await expectScreen(page, 'Search and add devices');
  await expect(page.getByText('Attic Speaker')).toHaveCount(0);
});

test('a receipt is uploaded, and opened again after a restart', async ({ page }) => {
  await openRegistered(page, { tenant: 'ulmoraTotalDeviceProtection' });
  await openMyDevices(page);
  // The servers outlive a run, and a receipt can't be replaced: so it is a new device's.
  const nickname = `Printer ${Date.now()}`;
  await press(page, /^Search and add devices/);
  await fillIn(page, { 'eg. Amazon Echo': 'Jet' });
  await press(page, /Jet 200 Printer/);
  await press(page, 'Add Device');
  await fillIn(page, { 'Device Nickname': nickname });
  await press(page, 'Add');

  await press(page, 'Upload Purchase Receipt');
  await press(page, 'Choose a File');
  // The wait for the chooser has to begin before the press that opens it, and is awaited only when
  // the file is ready.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Upload a File');
  const buffer = makePdf('Harbour Electric', ['Printer 199.00']);
  await (await chooser).setFiles({ name: 'receipt.pdf', mimeType: 'application/pdf', buffer });
  await expectScreen(page, 'Review Your Receipt');
  await press(page, 'Upload');
  await answer(page, 'Upload');
  await expectScreen(page, 'Receipt added successfully.');

  // The reload drops what the app held in memory, so the receipt that opens below has to be
  // fetched again.
  await page.reload();
  await openMyDevices(page);
  // The nickname can go into a pattern as it is, for it holds only letters, a space and digits.
  await press(page, new RegExp(`^${nickname}`));
  await press(page, 'View Receipt');
  await expect(page.getByTestId('pdf-document')).toBeVisible();
});
