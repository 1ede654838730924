// @system android
import { BackupSdk, type TransferEvent } from '@/platform/backupSdk';
import { phone } from '@/platform/phone/phone';
import { BackupConfigPersistence as persistence } from '@/services/storage/backupConfigPersistence';
import { answer, drawHook, expectConsole, settled, startApp, state } from '@/testing/app';
import { setUpBackup } from '@/testing/backup';
import { isEligibleForFirstBackup } from './startChecks';
import { useBackupManager } from './useBackupManager';
import { useValidatedBackup } from './useValidatedBackup';

/**
 * One mock serves the whole file, so a test should look at its last call and not at the number of
 * calls.
 */
const navigation = { navigate: jest.fn() };
const sdk = phone.backupSdk;
/**
 * Reads the slice anew at each call, so an assertion sees the state that the step before it has
 * left.
 */
const backup = () => state().backup;

beforeEach(async () => {
  await startApp({ account: 'dan@example.com' });
  await setUpBackup();
});

/**
 * Mounts both hooks in one holder, so a press and the SDK's reports work on the same store.
 * `drawings` goes up each time the holder's body runs, which lets a test prove that progress
 * doesn't redraw it.
 */
async function openHome() {
  const home = { drawings: 0 };
  const { result } = await drawHook(() => {
    home.drawings += 1;
    return { ...useBackupManager(), ...useValidatedBackup(navigation) };
  });
  // Looks up `result.current` at each press, so the callback of the latest render is used.
  const press = () => result.current.validateAndStartBackup();
  // Assigned onto the object the hook counts on, so `drawings` stays live; a spread copy would
  // freeze it at its first value.
  return Object.assign(home, {
    backUpNow: () => settled(press),
    // Both presses fall into one settled step, so the second comes before the checks of the first
    // have ended.
    async backUpNowTwice() {
      await settled(() => {
        void press();
        void press();
      });
    },
    cancel: () => settled(result.current.cancelBackup),
  });
}

describe('the checks before a backup', () => {
  // Each row holds the alert's title and the step that brings it about. Failing questions end
  // differently: a broken Wi-Fi setting or all-files check gives "Error", while a broken
  // permission check leads to the request for permissions. The video of 60e9 bytes is more than
  // the cloud has room for.
  test.each<[string, () => unknown]>([
    ['No Network Connection', phone.goOffline],
    ['No Wi-Fi Connection', () => phone.goOnline('cellular')],
    ['No Charging Connection', () => persistence.setBackupOnChargingOnly(true)],
    ['Storage Warning', () => sdk.add('VIDEO', 1, 60e9)],
    ['Error', () => phone.fail('RNSynchronoss.isBackupOnWifiOnly', new Error('Broken'))],
    ['Error', () => phone.fail('RNAdditionalPermissions.isExternalStorageManager', new Error('Broken'))],
    ['Permission Required', () => phone.fail('permissions.check', new Error('Broken'))],
  ])('stop it with "%s" (%#)', async (title, prepare) => {
    if (title === 'Error') expectConsole(/Error while validateAndStartBackup .*Broken/);
    const home = await openHome();
    // Runs after the home is mounted, so the trouble meets the checks of the press and not those
    // of the mount.
    await settled(prepare);
    await home.backUpNow();
    expect(phone.showing).toMatchObject({ title });
    // An obstacle is no failed run: the slice must stay as it was before the press.
    expect(backup().currentState).toBe('ready');
  });

  test('a double tap gets one answer', async () => {
    const home = await openHome();
    await settled(phone.goOffline);
    await home.backUpNowTwice();
    await answer('Ok');
    // A second alert, raised by the second tap, would still be showing here after the one answer.
    expect(phone.showing).toBeUndefined();
  });

  test('a size that can’t be asked for skips only the warning', async () => {
    const home = await openHome();
    phone.fail('RNSynchronoss.getTotalCloudSize', new Error('Offline'));
    await home.backUpNow();
    expect(backup().currentState).toBe('complete');
  });

  test('after the warning the backup runs until the cloud is full', async () => {
    // "Continue" passes over the warning but makes no room, so the run itself must end with the
    // reason.
    sdk.add('VIDEO', 1, 60e9);
    await (await openHome()).backUpNow();
    await answer('Continue');
    expect(backup()).toMatchObject({ currentState: 'failed', failureReason: 'NO_SPACE_LEFT_ON_ACCOUNT' });
  });

  test('missing permissions are asked for; a request that fails leads to the settings', async () => {
    // One permission from each group that the message names: contacts, storage and phone.
    for (const name of ['WRITE_CONTACTS', 'READ_MEDIA_IMAGES', 'READ_PHONE_STATE']) {
      phone.setPermission(`android.permission.${name}`, 'denied');
    }
    const home = await openHome();
    await home.backUpNow();
    expect(phone.showing).toMatchObject({
      message: 'Contact, Storage, and Phone permissions are required to back up.',
    });
    // Set between the alert and its answer, because "ALLOW" is what sends the request.
    phone.fail('permissions.requestMultiple', new Error('Broken'));
    await answer('ALLOW');
    expect(phone.showing).toMatchObject({
      message: expect.stringMatching(
        /3. Enable Contact, Allow management of all files under Storage, and Phone permissions$/,
      ),
    });
    await answer('Cancel');
    // The failure set above held for one request only, so this time "ALLOW" gets the permissions
    // and the backup runs to its end.
    await home.backUpNow();
    await answer('ALLOW');
    expect(backup().currentState).toBe('complete');
  });

  test('without the access to all files it starts when that request is answered', async () => {
    phone.additionalPermissions.setAllFilesAccess(false);
    await (await openHome()).backUpNow();
    // Nothing has started yet: the check has handed over to another screen, and the backup waits
    // for that screen's callback.
    expect(backup()).toMatchObject({ currentState: 'ready', deltaState: 'missing_permission' });
    const [route, { onStoragePermissionUpdate }] = navigation.navigate.mock.lastCall;
    expect(route).toBe('ScopedStoragePermission');
    // Called by hand in place of the screen, which isn't mounted here.
    await settled(onStoragePermissionUpdate);
    expect(backup().currentState).toBe('complete');
  });

  test('no first backup starts while the app is the SMS app', async () => {
    // Asked first without the role, which shows that the role alone turns the answer.
    expect(await isEligibleForFirstBackup(persistence)).toBe(true);
    sdk.setDefaultSmsApp(true);
    expect(await isEligibleForFirstBackup(persistence)).toBe(false);
  });
});

describe('a run', () => {
  test('pauses without Wi-Fi or charger and completes, without redrawing the home', async () => {
    await persistence.setBackupOnChargingOnly(true);
    // With backup on charging only, the press would otherwise end in the charging alert.
    phone.battery.change({ isCharging: true });
    const home = await openHome();
    // Copied as a number, since `home.drawings` goes on counting.
    const { drawings } = home;
    sdk.holdAt(0.5);
    await home.backUpNow();
    expect(backup()).toMatchObject({ currentState: 'in_progress', progressInPercent: 0.5 });
    expect(home.drawings).toBe(drawings);

    await settled(() => phone.goOnline('cellular'));
    expect(backup()).toMatchObject({ currentState: 'paused', failureReason: 'VALID_NETWORK_NOT_AVAILABLE' });
    // Lifts the hold, so the run can reach its end as soon as Wi-Fi and charger are both back.
    sdk.holdAt();
    // Unplugged while Wi-Fi is still missing: when Wi-Fi returns, the pause must take on its other
    // reason instead of ending.
    phone.battery.change({ isCharging: false });
    await settled(() => phone.goOnline());
    expect(backup()).toMatchObject({ currentState: 'paused', failureReason: 'CHARGING_DISCONNECTED' });
    await settled(() => phone.battery.change({ isCharging: true }));
    expect(backup().currentState).toBe('complete');
    expect(await sdk.inCloud()).toEqual(sdk.onPhone());
  });

  test.each([
    ['in_progress', () => sdk.holdAt(0.3)],
    ['paused', phone.goOffline],
  ])('that is %s stays so when the home opens, and can be cancelled', async (currentState, prepare) => {
    prepare();
    // Started through the SDK before the home is mounted, so the home has to learn of the run by
    // asking.
    await settled(BackupSdk.startBackup);
    const home = await openHome();
    expect(backup().currentState).toBe(currentState);
    await home.cancel();
    expect(backup().currentState).toBe('cancelled');
    // The slice alone could say "cancelled" while the SDK went on; this shows that the run was
    // stopped too.
    expect(await BackupSdk.isBackupInProgress()).toBe(false);
  });

  // Each row pairs an SDK event with the part of the slice it must leave. Progress is rounded to
  // four places, so 0.123456 becomes 0.1235, and a missing one counts as 0. A pause without an
  // error gets the unexpected one. "COMPLETE" with an error is a failure, its reason in lower
  // case.
  test.each<[TransferEvent, object]>([
    [
      { state: 'UPDATING', progress: 0.123456 },
      { currentState: 'in_progress', progressInPercent: 0.1235 },
    ],
    [{ state: 'IN_PROGRESS' }, { progressInPercent: 0 }],
    [{ state: 'PAUSED' }, { currentState: 'paused', failureReason: 'UNEXPECTED_ERROR' }],
    [
      { state: 'COMPLETE', error: 'CHARGING_DISCONNECTED' },
      { currentState: 'failed', failureReason: 'charging_disconnected' },
    ],
    [{ state: 'CHARGING_DISCONNECTED' }, { currentState: 'ready', deltaState: 'present' }],
  ])('that reports %j', async (event, slice) => {
    await openHome();
    await settled(() => sdk.emit('BackupEvent', event));
    expect(backup()).toMatchObject(slice);
  });

  test('that failed is cleared by cancelling; without a run nothing changes', async () => {
    const home = await openHome();
    await home.cancel();
    expect(backup().currentState).toBe('ready');
    sdk.failRun('SERVER_ERROR_DV_GET_USAGE');
    await home.backUpNow();
    expect(backup()).toMatchObject({ currentState: 'failed', failureReason: 'SERVER_ERROR_DV_GET_USAGE' });
    // No run is left to stop; it is the "failed" state that lets the cancelling go through and
    // clear the reason.
    await home.cancel();
    expect(backup()).toMatchObject({ currentState: 'cancelled', failureReason: 'none' });
  });
});
