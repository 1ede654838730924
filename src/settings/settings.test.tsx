// @system android

import { act } from '@testing-library/react-native';
import { configurations } from '@/config/configurations';
import { storageKeys } from '@/config/storageKeys';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { phone } from '@/platform/phone/phone';
import type { TenantKey } from '@/platform/whitelabel/tenantIdentities';
import { miskelConsent } from '@/Registration/miskelConsent';
import { MiskelEconsentPersistance, type PaperlessChoice } from '@/Registration/miskelEconsentPersistance';
import { storeValue } from '@/services/storage/storedValues';
import {
  changeTenant,
  currentRoute,
  openApp,
  press,
  screen,
  servers,
  settled,
  startApp,
  waitFor,
} from '@/testing/app';

/**
 * Empties the shared configuration before the new tenant goes in, so that no key survives which
 * the new one doesn't mention. The object is emptied in place because its importers hold on to
 * that same object.
 */
function become(configuration: object): void {
  for (const key of Object.keys(whiteLabelConfiguration))
    Reflect.deleteProperty(whiteLabelConfiguration, key);
  changeTenant(configuration);
}

/**
 * Starts the app without opening the settings, which leaves room to change the tenant before the
 * rows are drawn.
 */
const register = (carrier = 'default') => startApp({ registered: true, carrier });

const openSettings = (params: { action?: string } = {}) =>
  openApp({ navigator: 'tabs', via: 'SettingsStackNavigator', route: 'Settings', params });

/**
 * These stand in the order in which the section lists its rows. Filtering keeps this order
 * whatever the screen shows, so the test below checks which rows are there, not how they are
 * sorted.
 */
const general = [
  'Account',
  'Phone Number',
  'User Analytics',
  'Notifications',
  'Electronic Consent',
  'Device Lock',
  'Share your feedback',
  'Rate Us',
];

// No tenant in this table shows Device Lock, which the next test ties to carrier and system.
test.each<[TenantKey, string[]]>([
  ['qb3', ['Account', 'Notifications', 'Share your feedback', 'Rate Us']],
  ['home', ['Account', 'Notifications', 'Share your feedback', 'Rate Us']],
  ['z418', ['Account', 'Notifications', 'Electronic Consent', 'Share your feedback', 'Rate Us']],
  ['soltavi', ['Account', 'User Analytics', 'Notifications', 'Share your feedback', 'Rate Us']],
  ['yelto', ['Phone Number', 'User Analytics', 'Notifications', 'Share your feedback', 'Rate Us']],
  ['tolvendVistrel', ['Phone Number', 'User Analytics', 'Share your feedback', 'Rate Us']],
])('the general settings of %s are %j', async (key, rows) => {
  await register();
  // Comes before the screen is opened, so that the rows are decided with the new configuration.
  become({ ...configurations[key], theme: key });
  await openSettings();
  expect(general.filter((row) => screen.queryByText(row))).toEqual(rows);
});

// Both conditions have to hold: lorvesk on iOS fails by the system, Arvolt on Android by the
// carrier.
test.each([
  ['lorvesk', 'android', true],
  ['lorvesk', 'ios', false],
  ['Arvolt', 'android', false],
] as const)('with %s on %s the phone can be locked: %s', async (carrier, system, isShown) => {
  await startApp({ registered: true, carrier, system });
  await openSettings();
  expect(screen.queryByRole('checkbox', { name: 'Device Lock' }) !== null).toBe(isShown);
});

test('the device lock follows the rights that the system has given', async () => {
  await register('lorvesk');
  await openSettings();
  // A function, so that each look finds the checkbox as it is drawn now, not as it was before a
  // press.
  const box = () => screen.getByRole('checkbox', { name: 'Device Lock' });
  await press(box());
  expect(phone.facts.isDeviceAdmin).toBe(true);
  expect(box()).toBeChecked();

  // The refusal counts for one call: the next press leaves the box checked, and the same press
  // once more clears it.
  phone.fail('QuenbyDiagnostics.removeDeviceAdminPermission', new Error('Refused'));
  await press(box());
  expect(box()).toBeChecked();
  await press(box());
  expect(box()).not.toBeChecked();
});

test('an iPhone is asked about notifications once, then its settings open', async () => {
  await startApp({ registered: true, system: 'ios' });
  await storeValue(storageKeys.notificationPermission, 'not_shown');
  await openSettings();
  await press('Notifications');
  expect(phone.permission('notifications')).toBe('granted');
  // Shows that the first press asked the question without opening the system's settings as well.
  expect(phone.received.opened).toEqual([]);
  await press('Notifications');
  expect(phone.received.opened).toEqual(['app-settings:']);
});

describe('the paperless choice', () => {
  beforeEach(async () => {
    await register();
    changeTenant({ isElectronicConsentEnabled: true });
  });
  // The table below hands over plain strings, hence the cast. Running both steps inside act
  // applies the updates they cause before the settings are opened.
  const choose = (level: string, consented: string) =>
    act(async () => {
      await MiskelEconsentPersistance.setMiseklEconsent({ level, consented } as PaperlessChoice);
      await miskelConsent('2025550143');
    });

  test('opens by itself for a link', async () => {
    // No press follows, because the action in the route parameters is enough to move on.
    await openSettings({ action: 'openEConsent' });
    expect(currentRoute()).toMatchObject({
      name: 'ElectronicConsentScreen',
      params: { isFromSettings: true },
    });
  });

  // A row reads as level, answer, expected screen and expected parameters.
  test.each([
    ['Account', 'Yes', 'EconsentAuthorisation', { eConsentLevel: 'Account' }],
    ['MobileNumber', 'No', 'ElectronicConsentScreen', { isFromSettings: true }],
  ])('of the level %s, “%s”, opens %s', async (level, consented, name, params) => {
    await choose(level, consented);
    await openSettings();
    await press('Electronic Consent');
    expect(currentRoute()).toMatchObject({ name, params });
  });

  test('is a failure when the answer holds none', async () => {
    await openSettings();
    // The request itself succeeds and holds null. It has to end in the same alert as a lost
    // connection.
    servers.answer('getMiseklEconsent', { data: { getMiseklEconsent: null } });
    await press('Electronic Consent');
    expect(phone.showing).toMatchObject({ title: 'A Network Error Occurred' });
  });

  test('can’t be asked for without a connection', async () => {
    await openSettings();
    servers.isReachable = false;
    await press('Electronic Consent');
    await waitFor(() => expect(phone.showing).toMatchObject({ title: 'A Network Error Occurred' }));
    // The failure must not move the user off the settings.
    expect(currentRoute().name).toBe('Settings');
  });
});

test('the back button goes back one screen at a time, also above the settings', async () => {
  await register();
  await openSettings();
  await press('Account');
  expect(currentRoute().name).toBe('AccountSettings');
  await settled(phone.pressBack);
  expect(currentRoute().name).toBe('Settings');
  // This step leaves the settings themselves and still lands on a screen of the app.
  await settled(phone.pressBack);
  expect(currentRoute().name).toBe('PostRegistrationScreen');
});
