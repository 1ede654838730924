import '@/testing/onAndroid';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { configurations } from '@/config/configurations';
import { storageKeys } from '@/config/storageKeys';
import type { TenantKey } from '@/config/tenantIdentities';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { pretendToBe } from '@/platform/operatingSystem';
import { phone } from '@/platform/phone/phone';
import { ElectronicConsentStack } from '@/Registration/ElectronicConsentStack';
import { miskelConsent } from '@/Registration/paperless/miskelConsent';
import {
  MiskelEconsentPersistance,
  type PaperlessChoice,
} from '@/Registration/paperless/miskelEconsentPersistance';
import { setCarrierId } from '@/services/carrier';
import { unregister } from '@/services/client/unregister';
import { registerNewAppInstall } from '@/services/registration/registerAppInstall';
import { storeValue } from '@/services/storage/storedValues';
import { currentRoute, openRoute, startServices } from '@/testing/openRoute';
import { SettingsStack } from './SettingsStack';

const { servers, press } = startServices();
const settled = () => act(() => servers.idle());
const tenant = { ...whiteLabelConfiguration };

function become(configuration: object): void {
  for (const key of Object.keys(whiteLabelConfiguration))
    Reflect.deleteProperty(whiteLabelConfiguration, key);
  Object.assign(whiteLabelConfiguration, configuration);
}

async function register(carrier = 'default') {
  await setCarrierId(carrier);
  await act(async () => {
    await registerNewAppInstall('2025550143', carrier);
    await servers.idle();
  });
}

async function openSettings(params: { action?: string } = {}) {
  await openRoute([...SettingsStack, ...ElectronicConsentStack], 'Settings', params);
  await settled();
}

beforeEach(() => {
  phone.reset('android');
  servers.isReachable = true;
});
afterEach(async () => {
  become(tenant);
  await act(async () => {
    await unregister();
    await servers.idle();
  });
});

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

test.each<[TenantKey, string[]]>([
  ['qb3', ['Account', 'Notifications', 'Share your feedback', 'Rate Us']],
  ['home', ['Account', 'Notifications', 'Share your feedback', 'Rate Us']],
  ['z418', ['Account', 'Notifications', 'Electronic Consent', 'Share your feedback', 'Rate Us']],
  ['soltavi', ['Account', 'User Analytics', 'Notifications', 'Share your feedback', 'Rate Us']],
  ['yelto', ['Phone Number', 'User Analytics', 'Notifications', 'Share your feedback', 'Rate Us']],
  ['tolvendVistrel', ['Phone Number', 'User Analytics', 'Share your feedback', 'Rate Us']],
])('the general settings of %s are %j', async (key, rows) => {
  await register();
  become({ ...configurations[key] });
  await openSettings();
  expect(general.filter((row) => screen.queryByText(row))).toEqual(rows);
});

test.each([
  ['lorvesk', 'android', true],
  ['lorvesk', 'ios', false],
  ['arvolt', 'android', false],
] as const)('with %s on %s the phone can be locked: %s', async (carrier, system, isShown) => {
  await register(carrier);
  pretendToBe(system);
  await openSettings();
  expect(screen.queryByRole('checkbox', { name: 'Device Lock' }) !== null).toBe(isShown);
});

test('the device lock follows the rights that the system has given', async () => {
  await register('lorvesk');
  await openSettings();
  const box = () => screen.getByRole('checkbox', { name: 'Device Lock' });
  await fireEvent.press(box());
  await settled();
  expect(phone.facts.isDeviceAdmin).toBe(true);
  expect(box()).toBeChecked();

  phone.fail('QuenbyDiagnostics.removeDeviceAdminPermission', new Error('Refused'));
  await fireEvent.press(box());
  await settled();
  expect(box()).toBeChecked();
  await fireEvent.press(box());
  await settled();
  expect(box()).not.toBeChecked();
});

test('an iPhone is asked about notifications once, then its settings open', async () => {
  pretendToBe('ios');
  await storeValue(storageKeys.notificationPermission, 'not_shown');
  await openSettings();
  await press('Notifications');
  expect(phone.permission('notifications')).toBe('granted');
  expect(phone.received.opened).toEqual([]);
  await press('Notifications');
  expect(phone.received.opened).toEqual(['app-settings:']);
});

describe('the paperless choice', () => {
  beforeEach(async () => {
    await register();
    Object.assign(whiteLabelConfiguration, { isElectronicConsentEnabled: true });
  });
  const choose = (level: string, consented: string) =>
    act(async () => {
      await MiskelEconsentPersistance.setMiseklEconsent({ level, consented } as PaperlessChoice);
      await miskelConsent('2025550143');
    });

  test('opens by itself for a link', async () => {
    await openSettings({ action: 'openEConsent' });
    expect(currentRoute()).toMatchObject({
      name: 'ElectronicConsentScreen',
      params: { isFromSettings: true },
    });
  });

  test.each([
    ['Account', 'Yes', 'EconsentAuthorisation', { eConsentLevel: 'Account' }],
    ['MobileNumber', 'No', 'ElectronicConsentScreen', { isFromSettings: true }],
  ])('of the level %s, “%s”, opens %s', async (level, consented, name, params) => {
    await choose(level, consented);
    await openSettings();
    await press('Electronic Consent');
    expect(currentRoute()).toMatchObject({ name, params });
  });

  test('can’t be asked for without a connection', async () => {
    await openSettings();
    servers.isReachable = false;
    await press('Electronic Consent');
    await waitFor(() => expect(phone.showing).toMatchObject({ title: 'A Network Error Occurred' }));
    expect(currentRoute()?.name).toBe('Settings');
  });
});

test('the back button goes back one screen at a time, also above the settings', async () => {
  await openSettings();
  await press('Account');
  expect(currentRoute()?.name).toBe('AccountSettings');
  await act(async () => phone.pressBack());
  expect(currentRoute()?.name).toBe('Settings');
  await act(async () => phone.pressBack());
  expect(currentRoute()?.name).toBe('WelcomeScreen');
});
