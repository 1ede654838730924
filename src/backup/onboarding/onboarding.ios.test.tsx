// @system ios
import { storageKeys } from '@/config/storageKeys';
import { phone } from '@/platform/phone/phone';
import { setRegistrationMode } from '@/services/account/registrationMode';
import { getValue } from '@/services/storage/storedValues';
import {
  answer,
  changeTenant,
  currentRoute,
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
import { getBackupEnabledCategoryNames } from '../permissions/categories';

const account = 'dan@example.com';
const photos = 'ios.permission.PHOTO_LIBRARY';
/**
 * With newUser false the steps end at RestoreOptionScreen, which the tests below rely on.
 */
const openSteps = () => openApp({ account, route: 'Permissions', params: { newUser: false } });

test('a new user waits five seconds, signs in afresh, and allows both', async () => {
  await openApp({ account });
  // This comes before the welcome screen opens, so that the sign-out checked further down has a
  // session to end.
  await setUpBackup([]);
  phone.setPermission(photos, 'denied');
  await setRegistrationMode('register');
  // The clock is replaced after the preparations but before the screen mounts, so that its wait is
  // counted on the fake one.
  jest.useFakeTimers();
  await goTo('BackupWelcomeScreen');
  expect(phone.backupSdk.state().isSignedIn).toBe(false);
  // After 4000 ms the button is still loading and the press does nothing. Another 1500 ms make
  // 5500, past the 5000 ms wait, and the same press signs in.
  await pass(4000);
  await press('Set Up Secure Backup');
  expect(currentRoute().name).toBe('BackupWelcomeScreen');
  await pass(1500);
  await press('Set Up Secure Backup');
  await press('Enable Media Permission');
  // Only photos were set to denied, so the contacts step finds its permission held and offers
  // "Next" straight away.
  await press('Next');
  expect(screen.getByText('Contacts, Photos, Videos')).toBeOnTheScreen();
  expect(await getValue(storageKeys.registrationMode)).toBeNull();
});

// The first press uses up the prepared refusal; the second finds the state denied and shows the
// alert instead of asking again. Nothing is tracked, as refusals count only where the steps are
// mandated.
test('a refusal stays on the step, and the settings can mend it', async () => {
  await openSteps();
  phone.prepareAnswer(photos, 'refuse');
  await press('Enable Media Permission');
  await press('Enable Media Permission');
  await answer('Not Now');
  expect(currentRoute().name).toBe('Permissions');
  expect(tracked('Permission requested')).toEqual([]);

  phone.setPermission(photos, 'granted');
  // Any change of the app's state triggers a new check, so inactive is enough, and the categories
  // go on without another press of the button.
  await settled(() => phone.appState.change('inactive'));
  expect(await getBackupEnabledCategoryNames()).toBe('Photos, Videos');
  await press('Next');
  await press('Skip for Now');
  expect(currentRoute().name).toBe('RestoreOptionScreen');
});

test('where the steps can’t be skipped, a refusal moves on', async () => {
  changeTenant({ mandateBackupPermissions: true });
  await openSteps();
  expect(screen.queryByText('Skip for Now')).toBeNull();
  phone.prepareAnswer(photos, 'refuse');
  // A blocked permission is already known as refused when the step opens, so the first press leads
  // to the alert, whose "Not Now" moves on here.
  phone.setPermission('ios.permission.CONTACTS', 'blocked');
  await press('Enable Media Permission');
  expect(tracked('Permission requested')[0]?.extras).toMatchObject({ Which: 'Media', Result: 'Denied' });
  await press('Enable Contacts Permission');
  await answer('Not Now');
  expect(currentRoute().name).toBe('RestoreOptionScreen');
});

test('the first backup says that it doesn’t fit into the cloud', async () => {
  await startApp({ account });
  await setUpBackup(['VIDEO']);
  // One video of 60e9 bytes, about 55.9 GB when counted in steps of 1024.
  phone.backupSdk.add('VIDEO', 1, 60e9);
  await openApp({ route: 'QuickSetup' });
  await press('Back Up Now');
  expect(phone.showing).toMatchObject({ title: 'Storage Warning' });
});

test('background photos start switched on, and need background refresh to come back', async () => {
  await openApp({ account, route: 'QuickSetup' });
  expect(await getValue(storageKeys.BACKGROUND_PHOTO_BACKUP_KEY)).toBe('true');
  // The box is looked up anew for each press, since the toggle renders again in between.
  const box = () => screen.getByRole('checkbox', { name: 'Background Photo Backup' });
  await press(box());
  phone.privacyPermissions.setBackgroundRefresh(false);
  await press(box());
  expect(phone.showing).toMatchObject({ title: 'Background Refresh Permission Denied' });
  expect(phone.backupSdk.state().isInBackground).toBe(false);
  // Only switching off is tracked. The attempt to switch on again stops at the alert, so it adds
  // no event and leaves the background backup off.
  expect(tracked('Background photo backup toggled').map(({ extras }) => extras?.Enabled)).toEqual([false]);
});
