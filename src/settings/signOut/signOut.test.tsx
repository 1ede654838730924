import '@/testing/onAndroid';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BackupSdk } from '@/platform/backupSdk';
import { chatState } from '@/platform/chat';
import { keyValueStore } from '@/platform/keyValueStore';
import { phone } from '@/platform/phone/phone';
import { analyticsState } from '@/platform/productAnalytics';
import { registerSeverCoreUser } from '@/services/account/serverCore';
import { storePromise } from '@/services/appStore';
import { clientPromise } from '@/services/client/client';
import { unregister } from '@/services/client/unregister';
import { refreshAppInstallInfo } from '@/services/features/features';
import { getAccessToken, signIn } from '@/services/okta';
import { registerNewAppInstall } from '@/services/registration/registerAppInstall';
import { getSecureToken, tokenKeys } from '@/services/registration/secureTokens';
import { openRoute, startServices } from '@/testing/openRoute';
import { SettingsStack } from '../SettingsStack';
import { unlessSilent } from './unlessSilent';

const { servers } = startServices();
const state = async () => (await storePromise).getState();
const settled = () => act(() => servers.idle());

/** Somebody who is signed in with the gateway and the identity provider stands before their account. */
async function openAccount() {
  phone.reset('android');
  await act(async () => {
    await registerNewAppInstall('2025550143', 'default');
    await servers.idle();
    await registerSeverCoreUser('cora@example.com', 'Rainy-Day7!', 'signIn');
    await signIn({ username: 'cora@example.com', password: 'Rainy-Day7!' });
    await servers.idle();
  });
  servers.requests.splice(0);
  await openRoute(SettingsStack, 'AccountSettings', { isTabBarShown: false });
  await settled();
}

async function signOut(meanwhile?: () => void) {
  await fireEvent.press(await screen.findByText('Sign Out'));
  await waitFor(() => expect(phone.showing).toBeDefined());
  await act(async () => meanwhile?.());
  await act(async () => phone.press('Sign Out'));
}

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});
afterEach(async () => {
  servers.isReachable = true;
  await act(async () => {
    await unregister();
    await servers.idle();
  });
});

test.each([true, false])('nothing of the user is left (servers reachable: %s)', async (isReachable) => {
  await openAccount();
  servers.isReachable = isReachable;
  expect((await state()).registration).toMatchObject({ level: 'user' });
  await signOut();
  await settled();

  expect(await state()).toMatchObject({
    registration: { registered: false },
    navigation: { navigator: 'Initial' },
    experiments: { groupIds: [] },
  });
  expect(await keyValueStore.getAllKeys()).toEqual([]);
  expect((await clientPromise).extract()).toEqual({});
  expect((await Promise.all(tokenKeys.map(getSecureToken))).filter(Boolean)).toEqual([]);
  await expect(getAccessToken()).rejects.toThrow();
  expect(chatState.get().user).toBeNull();
  expect(JSON.stringify(analyticsState.get())).not.toMatch(/cora/);
  expect(servers.sent('signout')).toHaveLength(isReachable ? 1 : 0);
});

test('an answer that comes late brings nothing back', async () => {
  await openAccount();
  const client = await clientPromise;
  const release = servers.hold('getAppInstallInfo');
  const late = refreshAppInstallInfo().catch(() => undefined);
  await signOut();
  await waitFor(async () => expect((await state()).registration.registered).toBe(false));
  release();
  await late;
  // The cache waits a second before it writes.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1100)));
  expect(client.extract()).toEqual({});
  expect(await keyValueStore.getAllKeys()).toEqual([]);
});

test('without a network nobody is signed out', async () => {
  await openAccount();
  await signOut(phone.goOffline);
  expect(phone.showing).toMatchObject({ title: 'Error: Unable to Sign Out' });
  expect((await state()).registration.registered).toBe(true);
});

test('a backup that can’t be ended keeps the user signed in', async () => {
  await openAccount();
  const closeApp = jest.spyOn(BackupSdk, 'closeApp');
  phone.fail('RNSynchronoss.logout', new Error('Busy'));
  await signOut();
  await settled();
  expect((await state()).registration.registered).toBe(true);
  expect(await keyValueStore.getAllKeys()).not.toEqual([]);
  expect(closeApp).toHaveBeenCalledTimes(1);
  expect(phone.showing).toMatchObject({ title: 'Error: Unable to Sign Out' });
  phone.press('OK');

  await signOut();
  await settled();
  expect((await state()).registration.registered).toBe(false);
});

test('an SDK that was never started holds nobody up', async () => {
  jest.useFakeTimers();
  const silent = unlessSilent(new Promise(() => undefined));
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  expect(await silent).toBeUndefined();
});
