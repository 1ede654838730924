/*
 * Runs a backup and a restore against a simulated SDK whose progress and failures are set from the
 * test. The first journey carries a backup from one phone to another by the email they share; the
 * second makes a restore fail once and tries it again. Holds and failures are set before the step
 * they act on.
 */
import type { Page } from '@playwright/test';
import { allowAllOnAndroid, allowAllOnIOS, signInToBackup } from '../backup';
import { answer, drive, expect, expectScreen, press, test } from '../journey';
import { newAddress } from '../onboarding';
import { openRegistered } from '../registered';

/**
 * Gives the number of items by category, such as PHOTO, so that whole phones can be compared
 * before and after a transfer.
 */
const onPhone = (page: Page) => page.evaluate<Record<string, number>>('phone.backupSdk.onPhone()');
const transferred = { timeout: 12_000 };

test('a phone is lost, and the next one gets its photos back', async ({ page }) => {
  // Two phones, each from its first start.
  test.slow();
  const email = newAddress('lost');

  await test.step('the backup, which waits for Wi-Fi half-way', async () => {
    await openRegistered(page, { os: 'ios' });
    await signInToBackup(page, email, { isNew: true });
    await allowAllOnIOS(page);
    await drive(page, "backupSdk.add('PHOTO', 5)");
    // The hold must be set before the run starts. It keeps the backup at 50%, so that the figure
    // can be seen and the network can change while the run is unfinished.
    await drive(page, 'backupSdk.holdAt(0.5)');
    await press(page, 'Back Up Now');
    await expect(page.getByText('50% Complete')).toBeVisible(transferred);
    await expectScreen(page, 'Backing up...');
    await drive(page, "goOnline('cellular')");
    await expectScreen(page, 'Backup paused');
    // The hold goes while the backup is still paused; the return of the connection then lets it
    // run to its end.
    await drive(page, 'backupSdk.holdAt()');
    await drive(page, 'goOnline()');
    await expect(page.getByText('Contacts, Photos and Videos content is backed up.')).toBeVisible(
      transferred,
    );
    await answer(page, 'Not Now');
    await page.getByRole('dialog', { name: 'Feedback' }).getByRole('button', { name: 'Close' }).click();
    await expectScreen(page, /^Today at \d+:\d\d [AP]M$/);
    expect(await page.evaluate('phone.backupSdk.inCloud()')).toEqual(await onPhone(page));
  });

  await test.step('the restore', async () => {
    await openRegistered(page, { os: 'android' });
    // The same email, now without isNew, is what leads this phone to the first one's backup.
    await signInToBackup(page, email);
    await allowAllOnAndroid(page);
    const before = await onPhone(page);
    await press(page, 'Yes, View Content Restore Options');
    await press(page, 'Skip Contact Restore');
    await expectScreen(page, '41 Photos');
    await page.getByRole('checkbox', { name: 'Photos' }).click();
    await press(page, 'Restore');
    await expectScreen(page, 'Restoring...');
    await expect(page.getByText('Content Restore is Complete!')).toBeVisible(transferred);
    // The phone has content of its own, so the counts are compared with those from before: n
    // photos become n + 41, and the other categories must not change.
    expect(await onPhone(page)).toEqual({ ...before, PHOTO: Number(before.PHOTO) + 41 });
  });
});

test('a restore of contacts that fails is tried again from the backup home', async ({ page }) => {
  await openRegistered(page, { os: 'ios' });
  await signInToBackup(page, newAddress('earlier'), { isNew: true });
  await allowAllOnIOS(page);
  await press(page, 'Back Up Later');
  await press(page, /^Lost your data/);
  await expectScreen(page, 'Other categories');
  // Nothing resets the failure before Retry, which must succeed: it is expected to spoil one run.
  await drive(page, "backupSdk.failRun('TOO_MANY_FAILURES')");
  await press(page, 'Restore');
  await answer(page, 'Restore');
  await expectScreen(page, 'Restore failed due to poor network connectivity.');
  await press(page, 'Retry');
  await expect(page.getByText('Contact Restore is Complete!')).toBeVisible(transferred);
  await press(page, 'Return to Backup Home');
  await expectScreen(page, 'Contacts, Photos, Videos');
  await expectScreen(page, 'No backups have been run on this device');
});
