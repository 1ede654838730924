// @system android
import { BackupSdk } from '@/platform/backupSdk';
import { phone } from '@/platform/phone/phone';
import { clientPromise } from '@/services/client/client';
import { navigate } from '@/services/navigation/navigationRef';
import { logout } from '@/services/registration/endRegistration';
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
} from '@/testing/app';
import { setUpBackup } from '@/testing/backup';
import { settleInterruptedRestore } from './contacts/contactsRun';
import { disableCategoriesForContactRestore } from './contacts/keptSettings';

/**
 * The simulated phone's side, with which the tests hold, fail or report a run; `BackupSdk` is the
 * side the app calls.
 */
const sdk = phone.backupSdk;
/**
 * Takes the first match, because a text may stand on the screen more than once and `getByText`
 * throws then.
 */
const shows = (text: string | RegExp) => expect(screen.getAllByText(text)[0]).toBeOnTheScreen();
const isAt = (name: string) => expect(currentRoute()).toMatchObject({ name });
const button = (name: string) => screen.getByRole('button', { name });
/**
 * Finds the box by the category's localized name, which CategoryItem sets as its accessibility
 * label.
 */
const tick = (name: string) => press(screen.getByRole('checkbox', { name }));
const onboarding = { fromScreen: 'ExistingUserSignIn' } as const;
/**
 * For the screens tested here, whatever isn't "ExistingUserSignIn" counts as coming from the home.
 */
const fromHome = { fromScreen: 'ContactsRestoreCategorySelection' } as const;

beforeEach(async () => {
  await startApp({ account: 'cora@example.com' });
  // These two categories are what `settingsAreAsBefore` expects to find again after a restore of
  // contacts.
  await setUpBackup(['CONTACT', 'PHOTO']);
  await openApp({ route: 'BackupHome' });
});

describe('a restore of content', () => {
  async function select(params: typeof onboarding | typeof fromHome, ...names: string[]) {
    // Has to come before the screen opens, so that timers set on its mount are already under the
    // control of `pass`.
    jest.useFakeTimers();
    await goTo('RestoreCategorySelection', params);
    await pass(2000);
    for (const name of names) await tick(name);
  }

  test('starts once, brings only what is ticked, and is reported once', async () => {
    const start = jest.spyOn(BackupSdk, 'startRestore');
    // Read before the restore, which changes what is on the phone.
    const [before, inCloud] = [sdk.onPhone(), await sdk.inCloud()];
    // A choice left over from elsewhere: the selection screen clears it on opening, so no videos
    // may arrive.
    await BackupSdk.enableDataTypeForRestore('VIDEO', true);
    await select(fromHome, 'Photos');
    await press(button('Restore'));
    // As long as `surveyDelay` in endScreens.tsx, so the survey is open and can be closed.
    await pass(2500);
    await press('nps-close-btn');
    shows('Your content has been restored successfully.');
    // `Number` guards against counts given as text, where `+` would join "2" and "3" to "23".
    expect(sdk.onPhone()).toEqual({ ...before, PHOTO: Number(before.PHOTO) + Number(inCloud.PHOTO) });
    expect(start).toHaveBeenCalledTimes(1);
    expect(tracked('Restore complete')).toHaveLength(1);
    expect(tracked('In app rating displayed')).toHaveLength(1);
    // One step back reaches the home, because selection, progress and end each replaced the one
    // before.
    await goBack();
    isAt('BackupHome');
  });

  test('is begun by nobody else: not by a selection that was left, a link or a notice', async () => {
    const start = jest.spyOn(BackupSdk, 'startRestore');
    await select(fromHome, 'Photos');
    await goBack();
    // Leaving without pressing "Restore" runs the cleanup of the selection screen, which empties
    // the choice in the SDK.
    expect(sdk.state().forRestore).toEqual([]);
    // Opened without parameters, the progress screen begins with NONE; it finds nothing running
    // and returns to the home.
    await goTo('RestoreInProgress');
    isAt('BackupHome');
    expect(start).not.toHaveBeenCalled();

    // Holds the run at half, so that it is still going when the screen is left and opened again.
    // `holdAt()` without a number lets it finish.
    sdk.holdAt(0.5);
    await select(fromHome, 'Photos');
    await press(button('Restore'));
    await goBack();
    await goTo('RestoreInProgress');
    shows('Restore is underway!');
    await settled(() => sdk.holdAt());
    isAt('RestoreComplete');
    // The second opening joined the run and started none of its own.
    expect(start).toHaveBeenCalledTimes(1);
  });

  test('isn’t taken for the one that runs already', async () => {
    sdk.holdAt(0.5);
    await select(fromHome, 'Photos');
    await press(button('Restore'));
    await goBack();
    await select(fromHome, 'Videos');
    await press(button('Restore'));
    expect(phone.showing).toMatchObject({ message: 'Restore is already running. Try again later.' });
    isAt('RestoreCategorySelection');
    // From the home, "Ok" leads to the progress of the running restore, which is the one cancelled
    // next.
    await answer('Ok');
    await press('Cancel Restore');
    await answer('Yes');
    isAt('BackupHome');
    expect(await BackupSdk.isRestoreInProgress()).toBe(false);
  });

  test('asks a silent cloud again', async () => {
    // Only the first scan resolves without reporting any content; the next call reaches the real
    // implementation again.
    const scan = jest.spyOn(BackupSdk, 'startRestoreScan').mockResolvedValueOnce();
    await select(fromHome);
    // Long enough for the wait for the cloud to end in the error view with its "Try Again".
    await pass(30_000);
    await press('Try Again');
    expect(scan).toHaveBeenCalledTimes(2);
    await tick('Photos');
    expect(button('Restore')).toBeEnabled();
  });

  test('can start when any ticked category has content', async () => {
    await select(fromHome, 'Messages');
    // Counts and sizes come as text or as numbers. Photos and videos make 1024 + 2048 = 3072
    // bytes, shown as 3 KB; joined as text they would be "10242048".
    const content = [
      { dataType: 'PHOTO', pendingCount: '2', pendingSize: '1024' },
      { dataType: 'VIDEO', pendingCount: 1, pendingSize: '2048' },
      { dataType: 'MESSAGE', pendingCount: 0 },
    ] as const;
    await settled(() => sdk.emit('RestoreContentEvent', { content: [...content] }));
    // Messages are ticked but have a count of 0, so there is nothing to restore yet.
    expect(button('Restore')).toBeDisabled();
    await tick('Photos');
    await tick('Videos');
    expect(button('Restore')).toBeEnabled();
    shows('3 KB');
  });

  test('waits offline, and stays cancelled', async () => {
    sdk.holdAt(0.5);
    await select(onboarding, 'Photos');
    await press(button('Restore'));
    expect(phone.keepAwake.isOn()).toBe(true);
    await settled(phone.goOffline);
    shows('Restore paused');
    await settled(() => phone.goOnline());
    // Moves the run on from 0.5 and holds it again, so that it is still unfinished when it is
    // cancelled.
    await settled(() => sdk.holdAt(0.6));
    await press('Cancel Restore');
    await answer('Yes');
    // In the onboarding a cancel leads back to the selection, not to the home.
    isAt('RestoreCategorySelection');
    expect([await BackupSdk.isRestoreInProgress(), phone.keepAwake.isOn()]).toEqual([false, false]);
  });

  test('that fails stays with "Retry" from the home, and ends on the failure screen in the onboarding', async () => {
    // The failure is used up by one call, so the "Retry" below succeeds.
    phone.fail('RNSynchronoss.startRestore', new Error('Broken'));
    await select(fromHome, 'Photos');
    await press(button('Restore'));
    shows('Restore failed!');
    expect(screen.queryByText('Restore is underway!')).not.toBeOnTheScreen();
    await press('Retry');
    isAt('RestoreComplete');

    // In the onboarding the same kind of end replaces the progress screen with RestoreFailure,
    // whose "Next" leads to the quick setup.
    sdk.failRun('NO_SPACE_LEFT_ON_DEVICE');
    await select(onboarding, 'Videos');
    await press(button('Restore'));
    shows('Media Restore Error!');
    await press('Next');
    isAt('QuickSetup');
  });

  test('with messages takes the SMS role, and the user is asked to hand it back, wherever she is', async () => {
    await select(fromHome, 'Messages');
    await settled(() =>
      sdk.emit('RestoreContentEvent', { content: [{ dataType: 'MESSAGE', pendingCount: 3 }] }),
    );
    await press(button('Restore'));
    // Refusing the role starts nothing and leaves the selection as it was, so "Restore" can be
    // pressed again.
    await answer('Cancel');
    isAt('RestoreCategorySelection');
    await press(button('Restore'));
    // Set before the answer, because the restore starts as soon as the role is granted.
    sdk.holdAt(0.5);
    await answer('Proceed');
    // The first step back leads to the home and the second beyond it, so the question must appear
    // outside the restore's screens.
    await goBack();
    await goBack();
    await settled(() => sdk.holdAt());
    await answer('Cancel');
    // "Cancel" only puts the question off: it comes again when the user returns to the app.
    await leaveAndReturn();
    await answer('Settings');
    isAt('AndroidSMSAppResetScreen');
    await settled(() => void phone.leaveApp());
    // Changed while the app is in the background, as it would be in the phone's settings.
    sdk.setDefaultSmsApp(false);
    await settled(phone.returnToApp);
    await press('I Have Completed These Steps');
    isAt('ExtraScreen');
  });

  test.each([
    [
      'a failure that comes on another screen',
      async () => {
        await goBack();
        await goBack();
        await settled(() => sdk.failRun('TOO_MANY_FAILURES'));
      },
    ],
    [
      'a failure on its own screen, which was left',
      async () => {
        await settled(() => sdk.failRun('TOO_MANY_FAILURES'));
        isAt('RestoreInProgress');
        await goBack();
      },
    ],
    ['a sign-out', () => settled(async () => void logout(await clientPromise))],
  ])('has the SMS role asked for once after %s', async (_, endIt) => {
    // The app holds the role from the start, so a restore of photos alone is enough to have the
    // question asked at its end.
    sdk.setDefaultSmsApp(true);
    sdk.holdAt(0.5);
    await select(fromHome, 'Photos');
    await press(button('Restore'));
    await endIt();
    await pass(2000);
    await answer('Cancel');
    // Moving between screens must not bring the question up a second time.
    await settled(() => navigate('SettingsStackNavigator'));
    await goBack();
    expect(phone.showing).toBeUndefined();
  });
});

describe('a restore of contacts', () => {
  // Sorts a copy, because `sort` would reorder the simulated SDK's own array. `kept` is null once
  // no settings are waiting to be put back.
  function settingsAreAsBefore() {
    const { forBackup, isWifiOnly, kept } = sdk.state();
    expect([[...forBackup].sort(), isWifiOnly, kept]).toEqual([['CONTACT', 'PHOTO'], true, null]);
  }

  test('is complete only when its own run is, and is no backup', async () => {
    // The end of an earlier backup, which the restore of contacts must not take for its own.
    await settled(() => sdk.emit('BackupEvent', { state: 'COMPLETE' }));
    // Emptied so that the check below shows whether the restore was recorded as a backup; `as
    // never` gets the null past the parameter's type.
    await persistence.setLastBackupState(null as never);
    sdk.holdAt(0.5);
    await goTo('ContactsRestoreScreen', onboarding);
    shows('50% Complete');
    await settled(() => sdk.holdAt());
    shows('Your contacts have been restored successfully.');
    expect(sdk.onPhone().CONTACT).toBe((await sdk.inCloud()).CONTACT);
    expect(await persistence.getLastBackupState()).toBeNull();
    settingsAreAsBefore();
  });

  test.each([
    'isBackupInProgress',
    'cacheSettingsForContactsRestore',
    'enableBackupOnWifiOnly',
    'startBackup',
  ])('whose %s fails leaves the settings, and can be tried again', async (step) => {
    // Each step fails once, so the settings must be restored from wherever the run broke off, and
    // the retry goes through.
    phone.fail(`RNSynchronoss.${step}`, new Error('Broken'));
    await goTo('ContactsRestoreScreen');
    shows('Restore failed!');
    settingsAreAsBefore();
    await press('Retry');
    isAt('RestoreComplete');
    settingsAreAsBefore();
  });

  test('doesn’t touch a running backup', async () => {
    sdk.holdAt(0.5);
    await press('Back Up Now');
    await goTo('ContactsRestoreScreen');
    shows('Restore Error');
    // The backup now completes, and the screen must not move on to RestoreComplete because of it.
    await settled(() => sdk.holdAt());
    isAt('ContactsRestoreScreen');
    settingsAreAsBefore();
  });

  test('can be cancelled again when the cancel failed, and leads to the home whose place it took', async () => {
    sdk.holdAt(0.5);
    await goTo('ContactsRestoreScreen');
    await goBack();
    // Makes the first cancel fail, which keeps the user on the screen; the second one succeeds and
    // leads to the home.
    phone.fail('RNSynchronoss.isBackupInProgress', new Error('Broken'));
    for (const route of ['ContactsRestoreScreen', 'BackupHome']) {
      await press(button('Cancel Restore'));
      await answer('Yes');
      isAt(route);
    }
    settingsAreAsBefore();
  });

  test('goes on when it is left, and is what quick setup, the home and a notice lead to', async () => {
    sdk.holdAt(0.5);
    await goTo('ContactsRestoreScreen');
    // While contacts are being restored, each of these routes must give way to the running
    // restore.
    for (const route of ['QuickSetup', 'BackupHome', 'RestoreInProgress'] as const) {
      await goBack();
      await goTo(route);
      isAt('ContactsRestoreScreen');
    }
    await settled(() => sdk.holdAt());
    await press('Return to Backup Home');
    shows('Content is available for backup');
    settingsAreAsBefore();
  });

  test('that the app didn’t live through has its settings put back at the next start', async () => {
    // Runs just the step that changes the settings, as if the app had ended right after it; the
    // next line stands for the new start.
    await settled(disableCategoriesForContactRestore);
    await settled(settleInterruptedRestore);
    settingsAreAsBefore();
  });
});
