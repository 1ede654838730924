// @system android
import { BackupSdk } from '@/platform/backupSdk';
import { PERMISSIONS } from '@/platform/permissions';
import { phone } from '@/platform/phone/phone';
import { navigationRef } from '@/services/navigation/navigationRef';
import { BackupConfigPersistence as persistence } from '@/services/storage/backupConfigPersistence';
import {
  allowConsole,
  answer,
  currentRoute,
  goTo,
  openApp,
  pass,
  press,
  screen,
  servers,
  settled,
  startApp,
  tracked,
} from '@/testing/app';
import { setUpBackup } from '@/testing/backup';
import { getBackupEnabledCategoryNames } from '../permissions/categories';

const account = 'dan@example.com';
/**
 * A function, because the route changes during a test and its parameters have to be read at the
 * moment of the check.
 */
const params = () => currentRoute().params;

// The request for all files answers through a function among its parameters.
beforeEach(() => allowConsole(/Non-serializable values/));

describe('the sign-in', () => {
  // Brings the user to a welcome screen that is ready to be pressed. The fake timers start before
  // the screen is mounted, so that its wait runs on them, and 5500 ms take it past the 5000 ms
  // during which the button shows as loading.
  async function openWelcome(phoneNumber?: string) {
    await openApp({ account, phoneNumber, via: 'ToolsStackNavigator', route: 'GetStarted' });
    jest.useFakeTimers();
    await press("Let's Get Started");
    await pass(5500);
  }

  // Only the last four digits are compared, which leaves the number's formatting free.
  test('begins with an account, where there is none', async () => {
    await openApp({ phoneNumber: '2025550143', route: 'GetStarted' });
    await press("Let's Get Started");
    expect(currentRoute().name).toBe('Registration');
    expect(params()).toEqual({
      onSuccessAction: 'goToBackupWelcomeScreen',
      phoneNumber: expect.stringMatching(/0143$/),
    });
  });

  // Each row holds a phone number, the alert's message and how often the token is requested before
  // that alert. The third number takes four requests, the others give up after one. The same alert
  // after "Retry" shows that a second failure is reported like the first.
  test.each([
    ['2025550155', '', 1],
    ['2025550156', 'An unexpected error has occurred (Error code:503). Please try again later.', 1],
    ['2025550157', 'An unexpected error has occurred (Error code:200). Please try again later.', 4],
  ])('of %s ends in an alert, and can be tried again', async (phoneNumber, message, tries) => {
    await openWelcome(phoneNumber);
    await press('Next');
    expect(phone.showing).toMatchObject({ title: 'Error', message });
    expect(servers.sent('createSncrToken')).toHaveLength(tries);
    await answer('Retry');
    expect(phone.showing).toMatchObject({ title: 'Error', message });
  });

  // The first failure carries a code in its message. The retry is cut off from the server, so it
  // has none, and the message must be empty instead of repeating the former one.
  test('shows no old code for a new failure', async () => {
    await openWelcome('2025550156');
    await press('Next');
    servers.cutOff.add('createSncrToken');
    await answer('Retry');
    await pass(30_000);
    expect(phone.showing).toMatchObject({ title: 'Error', message: '' });
  });

  // The mock resolves once without any sign-in event following, so only the passing of time can
  // end the attempt. "Retry" then reaches the usual implementation again and succeeds.
  test('with a cloud that never answers can be tried again', async () => {
    await openWelcome();
    jest.spyOn(BackupSdk, 'authenticate').mockResolvedValueOnce();
    await press('Next');
    await pass(30_000);
    await answer('Retry');
    expect(currentRoute().name).toBe('Permissions');
  });

  // The welcome screen is still mounted beneath QuickSetup and hears both failures, but acts only
  // while it has the focus. So there is no alert and no navigation. The two token requests include
  // the one made by the sign-in itself.
  test('is renewed later without moving the user', async () => {
    await openWelcome();
    await press('Next');
    expect(currentRoute().name).toBe('Permissions');
    await goTo('QuickSetup');
    await settled(() => phone.backupSdk.emit('AuthEvent', { status: 'failure', error: '200' }));
    await settled(() => phone.backupSdk.emit('AuthEvent', { status: 'failure', error: '203' }));
    expect(servers.sent('createSncrToken')).toHaveLength(2);
    expect(currentRoute().name).toBe('QuickSetup');
    expect(phone.showing).toBeFalsy();
  });
});

describe('the permissions', () => {
  // The answers must be prepared before "Next" is pressed, since that is when the permissions are
  // requested. Names that don't match keep the phone's usual answer.
  async function refuse(names: RegExp) {
    await openApp({ account, route: 'Permissions', params: { newUser: true } });
    for (const name of Object.values(PERMISSIONS.ANDROID))
      if (names.test(name)) phone.prepareAnswer(name, 'refuse');
    await press('Next');
  }

  test('all refused lead to the settings', async () => {
    await refuse(/./);
    expect(phone.showing).toMatchObject({
      message: expect.stringContaining('Contacts, Message/SMS, Storage and Phone'),
    });
    expect(currentRoute().name).toBe('Permissions');
  });

  // "Deny" refuses the access to all files, so no media category appears in either row. Refusing
  // contacts or accounts costs only Contacts; refusing the phone state costs none of the other
  // three.
  test.each([
    [/CONTACTS|ACCOUNTS/, 'Call History, Messages'],
    [/PHONE_STATE/, 'Contacts, Call History, Messages'],
  ])('with %s and all files refused switch on %s', async (names, enabled) => {
    await refuse(names);
    await press('Deny');
    expect(currentRoute().name).toBe('QuickSetup');
    expect(await getBackupEnabledCategoryNames()).toBe(enabled);
  });

  // Storage is reported as denied although only SMS and MMS were refused, because the access to
  // all files is still missing at that point.
  test('go on by themselves, one screen, when the user returns with the access to all files', async () => {
    await refuse(/SMS|MMS/);
    expect(tracked('Permissions requested').map(({ extras }) => [extras?.Result, extras?.Which])).toEqual([
      ['Granted', ['Contacts', 'Call log']],
      ['Denied', ['Storage', 'Message']],
    ]);
    await press('Allow');
    await settled(() => phone.appState.change('background'));
    expect(currentRoute().name).toBe('ScopedStoragePermission');
    // The access is granted while the app is away, and the return passes through inactive to
    // active. Both changes happen in one go, which would show up a screen that moved on twice.
    await settled(() => {
      phone.additionalPermissions.setAllFilesAccess(true);
      phone.appState.change('inactive');
      phone.appState.change('active');
    });
    expect(screen.getByText('Contacts, Call History, Documents, Music, Photos, Videos')).toBeOnTheScreen();
    // A single step back has to reach the permissions: neither the screen for the file access nor
    // a second copy of the next one may lie in between.
    await settled(navigationRef.goBack);
    expect(currentRoute().name).toBe('Permissions');
  });
});

describe('once signed in', () => {
  // Photos and contacts are what is switched on for every test of this group; the later
  // expectations about categories start from these two.
  beforeEach(async () => {
    await startApp({ account });
    await setUpBackup(['PHOTO', 'CONTACT']);
  });

  test('opening quick setup completes it, and "Back Up Now" starts on the charger', async () => {
    // Cleared first, so that the true read below can only come from opening the page.
    await persistence.setBackupSetupComplete(false);
    // The setup ends up as charging only, so the phone has to be on the charger for the backup to
    // start at once.
    phone.battery.change({ isCharging: true });
    phone.secureRandom.prepare(0.5, 0);
    await openApp({ route: 'QuickSetup' });
    expect(screen.getByText('Daily at 3:00 am')).toBeOnTheScreen();
    expect(await persistence.isBackupSetupComplete()).toBe(true);

    await press('Back Up Now');
    expect(currentRoute().name).toBe('BackupHome');
    expect(params()).not.toHaveProperty('shouldShowAutoBackupInfo');
    expect(phone.backupSdk.state().schedule).toMatchObject({ type: 'Daily', time: { hour: 3 } });
    expect(tracked('Backup setup complete')[0]?.extras).toEqual({
      Frequency: 'Daily',
      Categories: ['Contacts', 'Photos'],
      'Wi-Fi only': true,
      'Charging only': true,
    });
    // Going back must not reopen the setup once it is finished.
    await settled(navigationRef.goBack);
    expect(currentRoute().name).not.toBe('QuickSetup');
  });

  // The failure is set after the page has opened, so that only the button's own check meets it.
  // Both buttons still reach the home with shouldShowAutoBackupInfo, and backupNow tells them
  // apart.
  test.each([
    ['Back Up Now', true],
    ['Back Up Later', false],
  ])('"%s" reaches the home although the readiness can’t be checked', async (button, backupNow) => {
    phone.battery.change({ isCharging: true });
    await openApp({ route: 'QuickSetup' });
    phone.fail('RNSynchronoss.isDefaultSMSApplication', new Error('Broken'));
    await press(button);
    expect(params()).toMatchObject({ shouldShowAutoBackupInfo: true, backupNow });
  });

  // The order of the rows matters: the setting starts as Wi-Fi only, "Cancel" leaves it so, and
  // "OK" then turns it off. One tracked event for two presses shows that a cancelled change isn't
  // counted.
  test('mobile data is used only after a confirmation', async () => {
    await openApp({ route: 'QuickSetup' });
    for (const [button, isWifiOnly] of [
      ['Cancel', true],
      ['OK', false],
    ] as const) {
      await press(screen.getByRole('checkbox', { name: 'Back up on Wi-Fi only' }));
      await answer(button);
      expect(await BackupSdk.isBackupOnWifiOnly()).toBe(isWifiOnly);
    }
    expect(tracked('Backup settings Wi-Fi toggled')).toHaveLength(1);
  });

  test('the categories keep what is stored, and each follows its own size', async () => {
    // The spy is placed before the screen opens, to catch any write made by merely showing the
    // categories.
    const write = jest.spyOn(BackupSdk, 'enableDataTypeForBackup');
    await openApp({ route: 'WhatToBackup' });
    expect(write).not.toHaveBeenCalled();
    expect(screen.getByText('50 GB')).toBeOnTheScreen();
    await press(screen.getByRole('checkbox', { name: 'Videos' }));
    // Sizes arrive as strings of bytes. Photos and videos add up to 1,572,864, which is the 1.5 MB
    // expected below, and the 900 bytes of contacts are too few to alter that figure. Music's 2048
    // bytes show as 2 KB.
    const sizes = { CONTACT: '900', PHOTO: '1048576', VIDEO: '524288', MUSIC: '2048' } as const;
    const records = (['CONTACT', 'PHOTO', 'VIDEO', 'MUSIC'] as const).map((type) => ({
      type,
      pendingSize: sizes[type],
      pendingCount: 1,
      enabled: true,
    }));
    await settled(() => phone.backupSdk.emit('SizeEvent', records));
    expect(screen.getByText('1.5 MB')).toBeOnTheScreen();
    expect(screen.getByText('2 KB')).toBeOnTheScreen();
  });

  // Two kinds of refusal are covered: a blocked permission, which ends in an alert to close, and
  // the access to all files, which is denied on request. The last tracked event is still the one
  // for messages, so denying the files adds none of that name after it.
  test('a category whose permission is refused stays off', async () => {
    phone.setPermission('android.permission.READ_SMS', 'blocked');
    phone.additionalPermissions.setAllFilesAccess(false);
    await openApp({ route: 'WhatToBackup' });
    await press(screen.getByRole('checkbox', { name: 'Messages' }));
    await answer('CLOSE');
    await press(screen.getByRole('checkbox', { name: 'Music' }));
    await press('Deny');
    expect(await getBackupEnabledCategoryNames()).toBe('Contacts, Photos');
    expect(tracked('Permission requested').at(-1)?.extras).toEqual({
      Which: 'Message',
      Result: 'Denied',
      From: 'Onboarding category selection',
    });
  });
});
