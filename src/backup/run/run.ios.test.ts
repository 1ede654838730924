// @system ios
import { BackupSdk } from '@/platform/backupSdk';
import { phone } from '@/platform/phone/phone';
import { drawHook, pass, servers, settled, startApp, trackedExtras } from '@/testing/app';
import { setUpBackup } from '@/testing/backup';
import { getTotalBackupSize } from './startChecks';
import { sendBackupStatusAnalytics } from './statusAnalytics';
import { useValidatedBackup } from './useValidatedBackup';

const photos = 'ios.permission.PHOTO_LIBRARY';

beforeEach(async () => {
  await startApp({ account: 'dan@example.com' });
  // Video isn't enabled, which is why its count in the cloud stays 0 below.
  await setUpBackup(['PHOTO', 'CONTACT']);
});

async function backUpNow() {
  const { result } = await drawHook(() => useValidatedBackup({ navigate: jest.fn() }));
  await settled(result.current.validateAndStartBackup);
}

test('offline, where the cloud’s size is unknown too, the alert is about the network', async () => {
  phone.goOffline();
  await backUpNow();
  expect(phone.showing).toMatchObject({ title: 'No Network Connection' });
});

test('photos that were never asked for are asked for', async () => {
  // A "denied" permission can still be requested, and here the request succeeds; "blocked", used
  // below, leads to the alert about the settings.
  phone.setPermission(photos, 'denied');
  await backUpNow();
  expect(await phone.backupSdk.inCloud()).toEqual({ PHOTO: 36, CONTACT: 58, VIDEO: 0 });
});

// A single refusal has a title of its own. With two, the title is general and the message names
// contacts first, though photos come first in the list.
test.each([
  [[photos], 'Photos Permission Denied', 'This permission is'],
  [[photos, 'ios.permission.CONTACTS'], 'Permissions Required', 'Contact, and Photos permissions are'],
])('with %j refused', async (refused, title, subject) => {
  for (const permission of refused) phone.setPermission(permission, 'blocked');
  await backUpNow();
  expect(phone.showing).toMatchObject({
    title,
    message: `${subject} required for backup. Please enable it in Settings`,
  });
});

test('a cloud that keeps silent about its room holds up no backup', async () => {
  // Mocked so that the call can be counted without a real run under the fake timers.
  const startBackup = jest.spyOn(BackupSdk, 'startBackup').mockResolvedValue();
  const { result } = await drawHook(() => useValidatedBackup({ navigate: jest.fn() }));
  const release = servers.hold('/cloud');
  jest.useFakeTimers();
  // Not awaited: the check for room is held up until the time below has passed.
  void result.current.validateAndStartBackup();
  // Has to outlast the time limit in `fitsInCloud`, which then takes the silence for room.
  await pass(6000);
  expect(startBackup).toHaveBeenCalledTimes(1);
  await settled(release);
});

test('sizes that come as text are added, but only those that are enabled and wait', async () => {
  // Only the first two records count: 1024 + 2048 = 3072. The music isn't enabled, and the
  // document has a size but a pending count of 0.
  jest.spyOn(BackupSdk, 'getContentAvailableForBackup').mockResolvedValue([
    { type: 'PHOTO', pendingCount: '2', pendingSize: '1024', enabled: true },
    { type: 'VIDEO', pendingCount: 1, pendingSize: '2048', enabled: true },
    { type: 'MUSIC', pendingCount: 1, pendingSize: '7', enabled: false },
    { type: 'DOCUMENT', pendingCount: '0', pendingSize: '9', enabled: true },
  ]);
  expect(await getTotalBackupSize()).toBe(3072);
});

test('the end is reported once, with the categories in the tenant’s order', async () => {
  // Marked as seen by the app-wide observer, so it is dropped and only the next call leaves an
  // event.
  await sendBackupStatusAnalytics({ success: true, fromAppIndex: true });
  // A start 90,000 ms ago gives a duration of 90, as the few milliseconds until the report are
  // rounded away.
  await sendBackupStatusAnalytics({ success: false, fromAppIndex: false, timeStamp: Date.now() - 90_000 });
  expect(trackedExtras('Backup complete')).toEqual([
    { Result: 'Failed', Duration: 90, Categories: ['CONTACT', 'PHOTO'], Auto: false },
  ]);
});
