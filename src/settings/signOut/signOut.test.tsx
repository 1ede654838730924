// @system android

import { act } from '@testing-library/react-native';
import { storageKeys } from '@/config/storageKeys';
import { BackupSdk } from '@/platform/backupSdk';
import { chatState } from '@/platform/chat/simulated';
import { keyValueStore } from '@/platform/keyValueStore';
import { phone } from '@/platform/phone/phone';
import { analyticsState } from '@/platform/productAnalytics/simulated';
import { webViewData } from '@/platform/webViewData';
import { getCarrierId } from '@/services/carrier';
import { clientPromise } from '@/services/client/client';
import { persistence } from '@/services/consent/consentPersistence';
import { allLegalItems } from '@/services/consent/legalDocuments';
import { refreshAppInstallInfo } from '@/services/features/features';
import { sleep } from '@/services/helpers/sleep';
import { withTimeLimit } from '@/services/helpers/withTimeLimit';
import { getAccessToken } from '@/services/okta';
import { getSecureToken, tokenKeys } from '@/services/registration/secureTokens';
import {
  answer,
  expectConsole,
  openApp,
  press,
  screen,
  servers,
  settled,
  state,
  waitFor,
} from '@/testing/app';

/** Somebody who is signed in with the gateway and the identity provider stands before their account. */
const openAccount = () =>
  openApp({
    account: 'cora@example.com',
    via: 'SettingsStackNavigator',
    route: 'AccountSettings',
    params: { isTabBarShown: false },
  });

/** Without what the first run, which follows a sign-out, writes down for itself. */
const storedKeys = async () =>
  (await keyValueStore.getAllKeys()).filter(
    (key) => key !== storageKeys.selectedCarrier && key !== storageKeys.APP_LOGIN_COMPLETE,
  );

/**
 * Runs meanwhile between the press and the confirmation, so a test can change the surroundings
 * while the question is open.
 */
async function signOut(meanwhile?: () => void) {
  await press('Sign Out');
  await settled(meanwhile);
  await answer('Sign Out');
}

// Local data has to go in both runs; the one difference is the number of sign-out requests at the
// end, one or none.
test.each([true, false])('nothing of the user is left (servers reachable: %s)', async (isReachable) => {
  // Stored beforehand so that there is a consent to lose; otherwise the null further down would
  // prove little.
  await persistence.setConsent(
    allLegalItems().map((item) => ({ item, isOn: true, timestamp: '2026-01-01' })),
  );
  await openAccount();
  // The servers go away after the account is open, so both runs start from a signed-in user.
  servers.isReachable = isReachable;
  expect(state().registration).toMatchObject({ level: 'user' });
  await signOut();

  expect(state()).toMatchObject({
    registration: { registered: false },
    navigation: { navigator: 'PreRegistration' },
    experiments: { groupIds: [] },
  });
  expect(await storedKeys()).toEqual([]);
  // The client's whole cache is extracted, so an empty object means that no record is left.
  expect((await clientPromise).extract()).toEqual({});
  // Missing tokens are filtered out, so a failure would show the ones that remain.
  expect((await Promise.all(tokenKeys.map(getSecureToken))).filter(Boolean)).toEqual([]);
  await expect(getAccessToken()).rejects.toThrow();
  expect(await persistence.getConsent()).toBeNull();
  expect(await getCarrierId()).toBe('default');
  expect(chatState.get().user).toBeNull();
  // Searches the entire analytics state as text, which finds the name at any depth.
  expect(JSON.stringify(analyticsState.get())).not.toMatch(/cora/);
  expect(servers.sent('signout')).toHaveLength(isReachable ? 1 : 0);
});

test('the account stands as it was until the sign-out is through', async () => {
  await openAccount();
  // Stays open until resolve is called and so holds the sign-out at the clearing of the web data,
  // where the state in between can be looked at.
  const { promise, resolve } = Promise.withResolvers<void>();
  jest.spyOn(webViewData, 'clear').mockReturnValueOnce(promise);
  await signOut();
  expect(state().registration.registered).toBe(false);
  // By now the registration is gone, yet the account is still drawn. Hidden elements are included
  // because the text may be hidden from screen readers at this point.
  expect(screen.getByText('cora@example.com', { includeHiddenElements: true })).toBeOnTheScreen();
  await settled(resolve);
  expect(state().navigation.navigator).toBe('PreRegistration');
});

test('an answer that comes late brings nothing back', async () => {
  await openAccount();
  const client = await clientPromise;
  // Keeps the answer back, so that a request begun before the sign-out ends after it.
  const release = servers.hold('getAppInstallInfo');
  // The catch is attached at once, since the request may fail before anything awaits it.
  const late = refreshAppInstallInfo().catch(() => undefined);
  await signOut();
  await waitFor(async () => expect(state().registration.registered).toBe(false));
  release();
  await late;
  // The cache waits a second before it writes.
  await act(() => sleep(1100));
  // This is the client from before the sign-out, so a late answer written to its cache would show
  // here.
  expect(client.extract()).toEqual({});
  expect(await storedKeys()).toEqual([]);
});

test('without a network nobody is signed out', async () => {
  await openAccount();
  // The network goes while the question is open. Unlike unreachable servers, which the first test
  // signs out with, a phone that is offline stops the sign-out.
  await signOut(phone.goOffline);
  expect(phone.showing).toMatchObject({ title: 'Error: Unable to Sign Out' });
  expect(state().registration.registered).toBe(true);
});

test('a backup that can’t be ended keeps the user signed in', async () => {
  await openAccount();
  const closeApp = jest.spyOn(BackupSdk, 'closeApp');
  expectConsole('logout failed: Error: Busy');
  // Fails one call: the first sign-out stops here, and the second goes through.
  phone.fail('RNSynchronoss.logout', new Error('Busy'));
  await signOut();
  expect(state().registration.registered).toBe(true);
  // The backup's logout comes before the stored values are cleared, so they are still there.
  expect(await storedKeys()).not.toEqual([]);
  expect(closeApp).toHaveBeenCalledTimes(1);
  expect(phone.showing).toMatchObject({ title: 'Error: Unable to Sign Out' });
  phone.press('OK');

  await signOut();
  expect(state().registration.registered).toBe(false);
});

test('an SDK that was never started holds nobody up', async () => {
  jest.useFakeTimers();
  // A promise that never settles plays an SDK that doesn't answer. No limit is passed, so the
  // default one applies.
  const silent = withTimeLimit(new Promise(() => undefined));
  // Fake time makes the five seconds pass at once.
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  // Running out of time gives undefined instead of a rejection, so whoever waits can go on.
  expect(await silent).toBeUndefined();
});
