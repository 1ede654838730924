// @system android
import { BackupSdk, type TransferEvent } from '@/platform/backupSdk';
import { phone } from '@/platform/phone/phone';
import { BackupConfigPersistence as persistence } from '@/services/storage/backupConfigPersistence';
import {
  answer,
  currentRoute,
  goBack,
  goTo,
  leaveAndReturn,
  openApp,
  pass,
  press,
  screen,
  settled,
  startApp,
  tracked,
  type,
  within,
} from '@/testing/app';
import { setUpBackup } from '@/testing/backup';
import { formatLastBackupDate } from './lastBackupTexts';

const sdk = phone.backupSdk;
const report = (event: TransferEvent) => settled(() => sdk.emit('BackupEvent', event));
/**
 * A text may be on the screen more than once, so the first match is taken; `getAllByText` throws
 * if there is none.
 */
const shows = (text: string | RegExp) => expect(screen.getAllByText(text)[0]).toBeOnTheScreen();

/**
 * Opens the home with three selected categories. An action in the params is carried out on
 * opening, so whatever should shape that backup has to be set before this call.
 */
async function openHome(params?: { action: string }, hasSurvey = false) {
  // The survey would cover the screen of a test that takes longer than the follow-up.
  await startApp({ account: 'dan@example.com', features: { isNPSFeatureEnabled: hasSurvey } });
  await setUpBackup(['CONTACT', 'PHOTO', 'VIDEO']);
  await openApp({ route: 'BackupHome', params });
}

test('a reminder’s backup runs once, is recorded and followed up, but not again at the next visit', async () => {
  const start = jest.spyOn(BackupSdk, 'startBackup');
  // Set before the home opens, because the action starts the backup at once and the notes of a
  // running first backup are checked next.
  sdk.holdAt(0.5);
  await openHome({ action: 'start-backup' }, true);
  shows(/^Note: This first backup/);
  expect(screen.queryByText('Lost your data?')).not.toBeOnTheScreen();
  // Faked before the backup is released, so that the delay of the follow-up after its end runs on
  // the test's clock.
  jest.useFakeTimers();
  // Without an argument the hold is lifted and the backup runs to its end.
  await settled(() => sdk.holdAt());
  await pass(2500);
  await press('nps-close-btn');
  shows('Contacts, Photos and Videos content is backed up.');
  shows('Lost your data?');
  // The pattern allows no opening bracket, so a text that ends in "(partial)" would fail.
  shows(/^Today at [^(]*$/);
  expect(screen.getByRole('button', { name: 'Back Up Now' })).toBeDisabled();
  expect(tracked('In app rating displayed')).toHaveLength(1);

  const record = await persistence.getLastBackupState();
  await goBack();
  // Until the SDK has answered, the store still tells of that end.
  jest.spyOn(BackupSdk, 'isBackupInProgress').mockReturnValueOnce(new Promise(() => undefined));
  await goTo('BackupHome');
  // An end that no backup of this visit led to: it may neither bring the survey back nor write a
  // new record.
  await report({ state: 'COMPLETE' });
  await pass(2500);
  expect(screen.queryByTestId('nps-close-btn')).not.toBeOnTheScreen();
  expect(await persistence.getLastBackupState()).toEqual(record);
  // The home was opened twice by now, yet the action of the first visit has started one backup.
  expect(start).toHaveBeenCalledTimes(1);
  await goBack();
  await goTo('BackupHome');
  shows('All selected content is backed up.');
  // A day later the same record has to read as yesterday's, once the app has been left and opened
  // again.
  jest.setSystemTime(Date.now() + 24 * 60 * 60 * 1000);
  await leaveAndReturn();
  shows(/^Yesterday at /);
});

test('a category that is selected after a backup isn’t called backed up', async () => {
  await openHome();
  await press('Back Up Now');
  shows(/Videos content is backed up/);
  await press('What to back up');
  // Music was not part of the finished backup, so the message that all is backed up has to give
  // way.
  await press(screen.getByRole('checkbox', { name: 'Music' }));
  await goBack();
  shows('Content is available for backup');
});

test('progress is cut to whole percents, and draws only the widget anew', async () => {
  await openHome();
  // Sent before the spy is set, so that the redraw at the start of a backup isn't counted.
  await report({ state: 'UPDATING' });
  // The restore entry asks whenever it is drawn.
  const restoreQuestion = jest.spyOn(BackupSdk, 'isRestoreAvailable');
  // In floating point 0.29 * 100 is 28.999999999999996, so a bare `Math.floor` would show 28.
  // 0.4567 shows 45 and not 46, because it is cut and not rounded. 1.2, -1 and 0 name no text of
  // their own and expect the preparing text.
  const cases = [
    [0.29, '29% Complete'],
    [0.4567, '45% Complete'],
    [1, '100% Complete'],
    [1.2],
    [-1],
    [0],
  ] as const;
  for (const [progress, text = 'Preparing to back up...'] of cases) {
    await report({ state: 'IN_PROGRESS', progress });
    shows(text);
  }
  expect(restoreQuestion).not.toHaveBeenCalled();
});

test('every error has its own words and remedies, and leaves a partial backup if any', async () => {
  await openHome();
  // Each row holds an error, a part of its text and the button offered beside "Retry". The last
  // one expects the general text for an unexpected error.
  const cases = [
    ['PERMISSION_NOT_GRANTED', /does not have permission/, 'Settings'],
    ['NO_SPACE_LEFT_ON_ACCOUNT', /^No cloud space available. Please delete/, 'Open Quenby Cloud'],
    ['TOO_MANY_FAILURES', /poor network connectivity/, 'Settings'],
    ['NO_DATA_CLASS_ENABLED', /No categories enabled for backup/, 'Backup Settings'],
    ['CHARGING_DISCONNECTED', /disconnected from its charger/, 'Backup Settings'],
    ['NO_LOCATION_SERVICE', /Unexpected error/, 'Cancel Backup'],
  ] as const;
  for (const [error, text, remedy] of cases) {
    await report({ state: 'FAILED', error });
    shows(text);
    for (const name of [remedy, 'Retry']) expect(screen.getByRole('button', { name })).toBeEnabled();
  }
  // None of the failures so far had made progress, so no backup may have been recorded.
  shows('No backups have been run on this device');
  // With 40% done before the failure there is something to keep, and the record is marked as
  // partial.
  await report({ state: 'IN_PROGRESS', progress: 0.4 });
  await report({ state: 'FAILED' });
  shows(/^Today at .* \(partial\)$/);
  await press('Cancel Backup');
  shows('Content is available for backup');
});

test('the photo card shows the latest photos and how many more there are', async () => {
  await openHome();
  shows('No Photos or Videos backed up');
  await press('Back Up Now');
  shows('From your most recent backup');
  // The expected number comes from the SDK's own counts, less the six tiles of the grid: 20 photos
  // and 5 videos would read "+19".
  const { PHOTO = 0, VIDEO = 0 } = await sdk.inCloud();
  shows(`+${PHOTO + VIDEO - 6}\nMore`);
  // An empty list with an error replaces the photos already shown by the error view.
  await settled(() => sdk.emit('RecentMediaEvent', { thumbnails: [], total: 0, error: 'Offline' }));
  shows(/^Unable to retrieve your thumbnails/);
});

test('a cancel needs a "Yes", which counts only while the backup runs', async () => {
  await openHome();
  // Held half way, so that there is a running backup to cancel and a partial one to record.
  sdk.holdAt(0.5);
  await press('Back Up Now');
  await press('Cancel Backup');
  await answer('No');
  await press('Cancel Backup');
  await answer('Yes');
  shows(/\(partial\)$/);

  await press('Back Up Now');
  await press('Cancel Backup');
  // The backup ends while the question is still open, so the "Yes" that follows comes too late and
  // must change nothing.
  await settled(() => sdk.holdAt());
  await answer('Yes');
  shows(/Videos content is backed up/);
  // Two rounds, one real cancel: the late "Yes" isn't tracked.
  expect(tracked('Backup canceled')).toHaveLength(1);
});

test('the header’s cloud hides the widget first, and "Forgot Password" leads to the reset', async () => {
  await openHome();
  await press('Backup status');
  expect(screen.queryByText('Back Up Now')).not.toBeOnTheScreen();
  // The same button brings the widget back, so it works as a switch.
  await press('Backup status');
  shows('Back Up Now');
  await press('Forgot Password');
  expect(currentRoute()).toMatchObject({ name: expect.stringMatching(/^(PWResetIntro|PasswordResetEmail)/) });
});

test('the breakdown sorts by size, and equal sizes keep the tenant’s order', async () => {
  // The backup fills the cloud, which gives three categories a size and leaves the others empty.
  await openHome({ action: 'start-backup' });
  await goTo('StorageBreakdown');
  // Takes the first text of each row, which is the category's name, in the order of the screen.
  const names = () =>
    screen.getAllByTestId('storage-item').map((row) => within(row).getAllByText(/./)[0]?.children[0]);
  const empty = ['Call History', 'Documents', 'Messages', 'Music'];
  expect(names()).toEqual(['Videos', 'Photos', 'Contacts', ...empty]);
  await press('Size ▼');
  // Not the first list reversed: the four empty categories are equal in size and keep their order
  // in both directions.
  expect(names()).toEqual([...empty, 'Contacts', 'Photos', 'Videos']);
});

test('the schedule is drawn, stored and armed without a tap, follows the pickers, and ends with "Never"', async () => {
  await openHome({ action: 'openWhenToBackup' });
  // Nothing has been tapped yet; opening the screen is enough to hand the SDK a daily schedule.
  expect(sdk.state().schedule).toMatchObject({ type: 'Daily' });
  await type('Scheduled Backup Time', '21:05');
  await press('Monthly');
  await press('3');
  // The typed time outlives the change from "Daily" to "Monthly", and the date is added to it.
  expect(sdk.state().schedule).toMatchObject({ type: 'Monthly', time: { hour: 21, minutes: 5, date: 3 } });
  await press('Never');
  expect(sdk.state().schedule).toBeNull();
  expect(await persistence.shouldEnableAutoBackupTipsOnNextLaunch()).toBe(true);

  const tip = 'Tip: Set up auto backup for peace of mind.';
  // Armed while the home is out of sight, so the tip shows on the way back. Showing it uses up the
  // flag, and the next return finds none.
  await persistence.setShowAutoBackupTips(true);
  await goBack();
  shows(tip);
  await goTo('StorageBreakdown');
  await goBack();
  expect(screen.queryByText(tip)).not.toBeOnTheScreen();
  // Armed with the home in front: the tip has to appear without a new visit.
  await settled(() => persistence.setShowAutoBackupTips(true));
  shows(tip);
});

// The clock stands at 03:00 on Monday, March 9. Saturday at 21:05 is not yet two full days ago and
// gets its weekday, whereas Saturday at 01:05 is and gets its date. A text that can't be parsed
// comes back unchanged.
test.each([
  ['2026-03-09T00:05', 'Today at 12:05 AM'],
  ['2026-03-08T21:05', 'Yesterday at 9:05 PM'],
  ['2026-03-07T21:05', 'last Saturday at 9:05 PM'],
  ['2026-03-07T01:05', '03/07/26 at 1:05 AM'],
  ['last spring', 'last spring'],
])('a backup of %s reads "%s"', (dateTime, text) => {
  jest.useFakeTimers({ now: new Date('2026-03-09T03:00') });
  expect(formatLastBackupDate(dateTime, false)).toBe(text);
});
