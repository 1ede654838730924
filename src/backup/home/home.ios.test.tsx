/*
 * Drives the app through taps on a simulated phone, and checks reminders, permissions, dismissed
 * tips and a restore that runs on behind the category list. Each test begins with a started app
 * and contacts as the selected category. Permissions and stored values are put in place before the
 * screen that reads them is opened. The results are read from the screen, the store, the phone's
 * notices or the SDK's state.
 */
import { BackupSdk } from '@/platform/backupSdk';
import { PERMISSIONS } from '@/platform/permissions';
import { phone } from '@/platform/phone/phone';
import { BackupConfigPersistence as persistence } from '@/services/storage/backupConfigPersistence';
import { storeValue } from '@/services/storage/storedValues';
import {
  answer,
  goBack,
  goTo,
  openApp,
  pass,
  press,
  screen,
  settled,
  startApp,
  tracked,
} from '@/testing/app';
import { setUpBackup } from '@/testing/backup';

beforeEach(async () => {
  await startApp({ account: 'cora@example.com' });
  await setUpBackup(['CONTACT']);
});

test('a reminder needs notifications: refused, the schedule is "Never"; allowed in the settings, it is armed', async () => {
  phone.setPermission('notifications', 'blocked');
  await storeValue('notification_permission', 'shown');
  await openApp({ route: 'SettingsWhenToBackup' });
  await press('Daily');
  // Turning down the way to the settings has to undo the choice of "Daily", on the screen and in
  // the store.
  await answer('Cancel');
  expect(screen.getByRole('button', { name: 'Never' })).toBeSelected();
  expect(await persistence.getSchedule()).toMatchObject({ type: 'Never' });

  await press('Weekly');
  await answer('Settings');
  await settled(() => void phone.leaveApp());
  // Still blocked at this point, so the choice of "Weekly" may not have armed anything yet.
  expect(phone.localNotices.scheduled()).toEqual([]);
  phone.setPermission('notifications', 'granted');
  await settled(phone.returnToApp);
  // Weekday 7 is Saturday, as iOS counts from Sunday as 1. The test picks no time, so 21:00 comes
  // with the schedule.
  await press('Saturday');
  expect(phone.localNotices.scheduled()).toMatchObject([
    { dateComponents: { weekday: 7, hour: 21, minute: 0 } },
  ]);
  await press('Never');
  expect(phone.localNotices.scheduled()).toEqual([]);
});

test('a category whose permission is refused stays off', async () => {
  phone.setPermission(PERMISSIONS.IOS.PHOTO_LIBRARY, 'denied');
  // The answer that the request after the tap will get, so it has to be prepared before the tap.
  phone.prepareAnswer(PERMISSIONS.IOS.PHOTO_LIBRARY, 'refuse');
  await openApp({ route: 'SettingsWhatToBackup' });
  await press(screen.getByRole('checkbox', { name: 'Photos' }));
  expect(screen.getByRole('checkbox', { name: 'Photos' })).not.toBeChecked();
  // The refused category must not have reached the SDK either; what remains is the selection of
  // the setup.
  expect(phone.backupSdk.state().forBackup).toEqual(['CONTACT']);
  expect(JSON.stringify(tracked('Permission requested'))).toMatch(
    /Media.*Backup home category selection.*Denied/,
  );
});

test('a closed tip and a dismissed announcement stay away', async () => {
  await persistence.setLastBackupState({ dateTime: new Date(), isPartialBackup: false });
  await storeValue('BACKGROUND_PHOTO_BACKUP', 'false');
  await openApp({ route: 'BackupHome' });
  // The announcement has a close button of its own, so it is dismissed first and "Close" then
  // means the tip.
  await press('Dismiss');
  await press('Close');
  expect(tracked('Background photo backup tip dismissed')).toHaveLength(1);
  // Leaving and opening the screen again shows that both choices were stored, not just held by the
  // mounted screen.
  await goBack();
  await goTo('BackupHome');
  expect(screen.queryByText(/SECURE BACKUP TIP|Now Available/)).not.toBeOnTheScreen();
});

test('sizes that come after a tick count, and the list’s late stop spares a running restore', async () => {
  await openApp({ route: 'BackupHome' });
  // Keeps the restore half done, so that it is still running when the list is opened.
  phone.backupSdk.holdAt(0.5);
  await BackupSdk.enableDataTypeForRestore('VIDEO', true);
  await settled(BackupSdk.startRestore);
  // From here on time moves through `pass`, which lets the test see the button before the sizes
  // have come.
  jest.useFakeTimers();
  await goTo('RestoreCategorySelection', { fromScreen: 'ContactsRestoreCategorySelection' });
  await press(screen.getByRole('checkbox', { name: 'Photos' }));
  expect(screen.getByRole('button', { name: 'Restore' })).toBeDisabled();
  await pass(2000);
  expect(screen.getByRole('button', { name: 'Restore' })).toBeEnabled();
  // Opening the list and learning the sizes must not have stopped the restore that was already
  // under way.
  expect(await BackupSdk.isRestoreInProgress()).toBe(true);
});
