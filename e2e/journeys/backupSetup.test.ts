/*
 * Takes a new Android user and a returning iPhone user through the backup's setup. The first
 * changes the categories and puts the backup off; the second passes by the restore options and
 * starts a backup at once.
 */
import { allowAllOnAndroid, allowAllOnIOS, openBackupWelcome, signInToBackup } from '../backup';
import { drive, expectScreen, press, test } from '../journey';
import { newAddress } from '../onboarding';
import { openRegistered } from '../registered';

test('on Android a new user sets the backup up, with the categories that she wants', async ({ page }) => {
  await openRegistered(page, { os: 'android' });
  await signInToBackup(page, newAddress('choosy'), { isNew: true });
  await allowAllOnAndroid(page);
  await expectScreen(page, /^Daily at \d:\d\d am$/);
  await press(page, /^What to back up/);
  await expectScreen(page, '50 GB');
  await page.getByRole('checkbox', { name: 'Music' }).click();
  // The label may end in "back" in either case. Of the visible matches the last is clicked, since
  // a screen beneath can have a back button too.
  await page.getByLabel(/back$/i).filter({ visible: true }).last().click();
  await expectScreen(page, 'Contacts, Call History, Documents, Messages, Photos, Videos');
  await press(page, 'Back Up Later');
  await expectScreen(page, /^Your first backup will run/);
  await drive(page, 'pressBack()');
  await expectScreen(page, /^You haven’t run a backup yet/);
});

test('on an iPhone a returning user allows the backup in two steps', async ({ page }) => {
  await openRegistered(page, { os: 'ios' });
  const email = newAddress('returning');
  // This first phone only makes the account known. The second start then signs in with the same
  // email, without isNew, as a returning user.
  await openBackupWelcome(page, email, { isNew: true });
  await openRegistered(page, { os: 'ios' });
  await signInToBackup(page, email);
  await allowAllOnIOS(page);
  await expectScreen(page, 'Contact restore options');
  await press(page, 'No, View Backup Settings');
  await expectScreen(page, 'Contacts, Photos, Videos');
  await press(page, 'Back Up Now');
  await expectScreen(page, 'Backing up...');
});
