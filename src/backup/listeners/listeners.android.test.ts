// @system android
import { BackupSdk } from '@/platform/backupSdk';
import { links } from '@/platform/links';
import { phone } from '@/platform/phone/phone';
import { BackupConfigPersistence as persistence } from '@/services/storage/backupConfigPersistence';
import { openApp, pass, settled, startApp, tracked } from '@/testing/app';

/**
 * Fake timers go in after the app has opened, so the opening itself runs on real ones. The stubbed
 * openURL records each link without leaving the test.
 */
async function listen() {
  await openApp({ registered: true });
  jest.useFakeTimers();
  return jest.spyOn(links, 'openURL').mockResolvedValue();
}

// The extras travel as one encoded query value: "a&b 50%" becomes "a%26b%2050%25", so the
// ampersand can't start a second parameter. A kind without a link of its own ends at the fallback.
test.each([
  ['BACKUP', 'a&b 50%', 'quenby://home/extras/backup/home?extras=a%26b%2050%25'],
  ['RESTORE', undefined, 'quenby://home/extras/restore/progress'],
  ['OTHER', undefined, 'quenby://home/extras'],
])('a tap on a notice of the kind %s', async (notificationType, extras, link) => {
  const open = await listen();
  phone.backupSdk.emit('BackupNotificationActionEvent', {
    notificationType: notificationType as never,
    extras,
  });
  // The link must still be held back after 1500 ms and be open by 2000 ms.
  await pass(1500);
  expect(open).not.toHaveBeenCalled();
  await pass(500);
  expect(open.mock.calls).toEqual([[link]]);
});

test.each([
  [true, 'quenby://home/extras/backup/home'],
  [false, 'quenby://home/extras/ExtraScreen'],
])('a tap on a widget, with the setup complete: %s', async (isSetUp, link) => {
  const open = await listen();
  await persistence.setBackupSetupComplete(isSetUp);
  // With the app in the background before the tap, 100 ms are enough for the link to open.
  await settled(() => phone.appState.change('background'));
  phone.backupSdk.tapWidget('RECENT_THUMBNAIL_TYPE');
  await pass(100);
  expect(open.mock.calls).toEqual([[link]]);
  expect(tracked('Backup widget tapped')[0]?.extras).toEqual({ Which: 'Recent Thumbnails' });
});

// The flag is stored before the app opens, since the hook reads it on mounting. Afterwards it must
// be off again, so one request arms the tip once.
test('the tip that was asked for comes with the next start', async () => {
  await startApp({ registered: true });
  await persistence.setEnableAutoBackupTipsOnNextLaunch(true);
  await openApp();
  expect(await persistence.shouldShowAutoBackupTips()).toBe(true);
  expect(await persistence.shouldEnableAutoBackupTipsOnNextLaunch()).toBe(false);
});

test.each([
  [[], true],
  [['RNSynchronoss'], false],
])('in a build that lacks %j the SDK is started: %s', async (lacking, isStarted) => {
  // The module has to be missing before the start, because the SDK is started or stopped during
  // it. Even a build without it reports false through setSynchronossSDKEnable.
  phone.availability.lack(...lacking);
  const enable = jest.spyOn(BackupSdk, 'setSynchronossSDKEnable');
  await startApp({ registered: true });
  expect(phone.backupSdk.state().isStarted).toBe(isStarted);
  expect(enable).toHaveBeenLastCalledWith(isStarted);
});
