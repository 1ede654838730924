/*
 * Runs the app's real entry against mocked phone modules and a backend that answers inside the
 * test process. The mocks gather what the app hands out: root components and the keychain in
 * `mockHost`, push tokens in `pushTokens`. `start` draws the registered root; the first test then
 * walks through registration and checks tokens and features, while the second one tries the global
 * error handler without drawing anything.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import { makeHandler } from '../../backend/handler';
import { stopTimers, watchTimers } from './timers';

// The phone has Expo's and the community's modules, and none of the app's own or of a vendor's.
const mockHost = { keychain: new Map<string, string>(), roots: [] as ComponentType[] };

/**
 * A function declaration, because the factories below read it while they run and Jest moves
 * `jest.mock` calls to the top of the file. Jest also lets factories use the file's own variables
 * only if their names begin with `mock`.
 */
function mockSubscribe() {
  return { remove: () => undefined };
}

jest.mock('expo', () => ({
  ...jest.requireActual('expo'),
  registerRootComponent: (root: ComponentType) => mockHost.roots.push(root),
}));
jest.mock('expo-secure-store', () => ({
  // A `Map` gives `undefined` for a missing key, which becomes null here. The calls with and
  // without `Async` share one map, so each sees what the other has stored.
  getItem: (key: string) => mockHost.keychain.get(key) ?? null,
  setItem: (key: string, text: string) => mockHost.keychain.set(key, text),
  getItemAsync: async (key: string) => mockHost.keychain.get(key) ?? null,
  setItemAsync: async (key: string, text: string) => void mockHost.keychain.set(key, text),
  deleteItemAsync: async (key: string) => void mockHost.keychain.delete(key),
}));
jest.mock('react-native/Libraries/Settings/Settings', () => ({
  default: { get: () => undefined, set: () => undefined },
}));
jest.mock('expo-application', () => ({
  nativeApplicationVersion: '6.0.0',
  nativeBuildVersion: '60000',
  getAndroidId: () => 'the phone',
  getIosIdForVendorAsync: async () => 'the phone',
}));
jest.mock('expo-localization', () => ({
  getLocales: () => [{ languageCode: 'en', regionCode: 'US', languageTag: 'en-US' }],
  getCalendars: () => [{ timeZone: 'UTC' }],
}));
jest.mock('expo-network', () => ({
  getNetworkStateAsync: async () => ({ type: 'WIFI' }),
  addNetworkStateListener: mockSubscribe,
}));
jest.mock('expo-notifications', () => ({
  getDevicePushTokenAsync: async () => ({ data: 'the token of the system' }),
  getPermissionsAsync: async () => ({ status: 'granted', granted: true }),
  requestPermissionsAsync: async () => ({ status: 'granted', granted: true }),
  IosAuthorizationStatus: { PROVISIONAL: 3 },
  getLastNotificationResponse: () => null,
  addPushTokenListener: mockSubscribe,
  addNotificationReceivedListener: mockSubscribe,
  addNotificationResponseReceivedListener: mockSubscribe,
  setNotificationHandler: () => undefined,
  registerTaskAsync: async () => undefined,
}));
jest.mock('expo-task-manager', () => ({ defineTask: () => undefined }));
jest.mock('expo-cellular', () => ({ getCarrierNameAsync: async () => null }));
jest.mock('react-native-permissions', () => require('react-native-permissions/mock'));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

const pushTokens = new Set<string | undefined>();
const handler = makeHandler('the key of the tests');
globalThis.fetch = async (address, options) => {
  const body = String(options?.body);
  // The update request names the token `token`, other requests `fcmId` or `apnsId`. A body with
  // `"apnsId":"abc"` adds `abc`; `"apnsId":null` has no quoted value and adds nothing. `matchAll`
  // throws without the `g` flag.
  const field = body.includes('updatePushToken') ? /"token":"(.*?)"/g : /"(?:fcmId|apnsId)":"(.*?)"/g;
  for (const [, token] of body.matchAll(field)) pushTokens.add(token);
  return handler(new Request(address, options));
};

const patiently = { timeout: 30_000 };
const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }, patiently));

async function start(): Promise<void> {
  // Loaded here instead of imported above, so that `fetch` and the timers are already replaced
  // when the app's modules run. Loading it registers the root that the next line takes.
  jest.requireActual('@/app/entry');
  const Root = mockHost.roots.at(-1) as ComponentType;
  await render(<Root />);
}

watchTimers();
afterAll(stopTimers);

test(`${Platform.OS}: the app registers, offers no device lock, and sends only the system's push token`, async () => {
  await start();
  await press('lorvesk');
  await press(/Get Started/);
  if (Platform.OS === 'ios') await press(/Continue|Allow|Enable/);
  for (const box of await screen.findAllByRole('checkbox', {}, patiently)) await fireEvent.press(box);
  await press('Agree & Continue');
  await fireEvent.changeText(await screen.findByLabelText(/^Phone Number/, {}, patiently), '2025550143');
  await press('Submit');

  // Lorvesk's feature set has the lock: where Android could lock, it would ask for it before the dashboard.
  await screen.findAllByText('My Device', {}, patiently);
  // The set drops repeats, so the same token may be sent often, but a single different one makes
  // this fail. It waits because the token may be sent after the dashboard is drawn.
  await waitFor(() => expect([...pushTokens]).toEqual(['the token of the system']), patiently);
  // Whatever it still loads must not draw it anew in the middle of another test.
  await screen.unmount();

  const { getFeatures, getAppInstall } = await import('@/services/features/features');
  // The lock is on in what the gateway sent and off in what the app makes of it, so it is the app
  // that has turned it off.
  expect((await getAppInstall())?.featureConfiguration?.deviceLockV1).toBeTruthy();
  expect(await getFeatures()).toMatchObject({ isDeviceLockFeatureEnabled: false, isNPSFeatureEnabled: true });
}, 120_000);

test('a fatal error reaches the host where no crash reporter takes it', async () => {
  const host = jest.fn();
  const app = jest.fn();
  jest.spyOn(ErrorUtils, 'getGlobalHandler').mockReturnValue(host);
  const setHandler = jest.spyOn(ErrorUtils, 'setGlobalHandler').mockImplementation(() => undefined);
  (await import('@/platform/globalErrors')).setGlobalErrorHandler(app);
  const error = new Error('Broken');
  // The spy has kept the handler from being installed, so it is called by hand, as for a fatal
  // error. Both `app` and `host` must get the same error and flag, once each.
  setHandler.mock.lastCall?.[0](error, true);
  expect([app.mock.calls, host.mock.calls]).toEqual([[[error, true]], [[error, true]]]);
});
