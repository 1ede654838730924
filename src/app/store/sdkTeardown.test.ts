// @system android

import { storageKeys } from '@/config/storageKeys';
import { BackupSdk } from '@/platform/backupSdk';
import { RNIntercom } from '@/platform/chat';
import { chatState } from '@/platform/chat/simulated';
import { RNConsent } from '@/platform/consentStore';
import { keyValueStore } from '@/platform/keyValueStore';
import { MalwareSDK } from '@/platform/malwareSdk';
import { analyticsState } from '@/platform/productAnalytics/simulated';
import { webViewData } from '@/platform/webViewData';
import { offersViewed } from '@/QBHPlusMobile/offersViewed';
import { unregister, unregisterSentUnder } from '@/services/client/unregister';
import { experimentsActions } from '@/services/experiments/experiments';
import { getAppInstall, refreshAppInstallInfo } from '@/services/features/features';
import { sleep } from '@/services/helpers/sleep';
import { getAccessToken, signIn } from '@/services/okta';
import { begunEnding, teardownSettled } from '@/services/registration/ending';
import { logout } from '@/services/registration/endRegistration';
import { getSecureToken, tokenKeys } from '@/services/registration/secureTokens';
import { deviceListActions } from '@/services/store/deviceList';
import { allowConsole, expectConsole, servers, settled, startApp, state, tracked } from '@/testing/app';
import { signIn as signInUser } from '@/testing/signIn';
import { makeStore } from './store';

/**
 * Gives each later check something to find: groups and a scanned device that get stored, a device
 * counted as new, a viewed offer and a chat user. The wait lets the effects of the dispatches
 * finish. Without the check of the chat user, its absence after the sign-out would prove nothing.
 * The analytics id is taken last, for comparison after the ending.
 */
async function startAsCora() {
  const app = await startApp({ account: 'cora@example.com' });
  await signIn({ username: 'cora@example.com', password: 'Rainy-Day7!' });
  app.store.dispatch(experimentsActions.setExperimentGroups(['of-cora']));
  app.store.dispatch(deviceListActions.addNewDevice('lamp'));
  app.store.dispatch(deviceListActions.updateMacAddressCache([{ mac_address: 'aa', recog_rank: 1 }]));
  offersViewed.add('Add your connected devices');
  await settled();
  expect(chatState.get().user).not.toBeNull();
  return { ...app, identity: analyticsState.get().distinctId };
}

/**
 * Looks past the store at what lasts elsewhere: secure tokens, the access token, the chat and
 * analytics SDKs and two stored keys. Callers first wait until the teardown is over, because the
 * steps after the wipe are part of what is checked.
 */
async function expectForgotten(identity: string) {
  expect((await Promise.all(tokenKeys.map(getSecureToken))).filter(Boolean)).toEqual([]);
  await expect(getAccessToken()).rejects.toThrow();
  expect(chatState.get().user).toBeNull();
  // A reset gives another id rather than none, so the check is for a difference and not for null.
  expect(analyticsState.get().distinctId).not.toBe(identity);
  expect(await keyValueStore.getItem(storageKeys.experimentGroupIds)).toBeNull();
  expect(await keyValueStore.getItem(storageKeys.macAddressCache)).toBeNull();
}

test('an unregistering forced by the gateway forgets the user, also where an SDK fails', async () => {
  const { client, identity } = await startAsCora();
  const { navigation } = state();
  const clearPages = jest.spyOn(webViewData, 'clear');
  // The antivirus step belongs to those before the wipe, so its failure comes early and everything
  // checked below has to happen in spite of it.
  jest.spyOn(MalwareSDK, 'deinit').mockRejectedValue(new Error('Busy'));
  expectConsole(/antivirus: Error: Busy/);

  await unregisterSentUnder('appInstall', undefined);
  // The store is already empty when the call resolves. What the SDKs and the storage hold is
  // checked only after the teardown has settled.
  expect(state()).toMatchObject({ experiments: { groupIds: [] }, registration: { registered: false } });
  expect(state().deviceList).toEqual({ newDevices: {}, macAddressCache: {} });
  expect([navigation.navigator, 'PreRegistration']).toContain(state().navigation.navigator);
  expect(client.extract()).toEqual({});
  await teardownSettled();
  await expectForgotten(identity);
  expect(clearPages).toHaveBeenCalledTimes(1);
  expect(offersViewed.size).toBe(0);
});

test('a forced unregistering leaves no backup, search, offer or paperless choice to the next user', async () => {
  await startAsCora();
  // The last two keys are built from a name and a suffix, so forgetting only the plain storage
  // keys wouldn't remove them.
  const ofUser = [
    storageKeys.BACK_UP_SETUP_COMPLETE,
    storageKeys.lastBackup,
    storageKeys.recentContentSearches,
    storageKeys.OFFER_NUMBER,
    storageKeys.IS_MISKEL_ECONSENTED,
    storageKeys.diagnosticEvents,
    storageKeys.BACKGROUND_PHOTO_BACKUP_KEY,
    storageKeys.FILE_SHIELD_IGNORED,
    'trending-linked-video-content-items-android-Aurel-Hub',
    `${storageKeys.persistedTestResults}-screen`,
  ];
  // The additional key is the counterexample: it must survive, which shows that the wipe selects
  // keys and doesn't simply empty the storage.
  const all = [...ofUser, storageKeys.timeLimitReached];
  await keyValueStore.multiSet(all.map((key) => [key, '1']));
  await unregisterSentUnder('appInstall', undefined);
  await teardownSettled();
  const left = await keyValueStore.getAllKeys();
  // Only the keys written above are compared, so whatever else the app stores in the meantime
  // doesn't matter.
  expect(all.filter((key) => left.includes(key))).toEqual([storageKeys.timeLimitReached]);
});

test('an answer to the last user’s request doesn’t reach the next one', async () => {
  allowConsole(/Start-up/);
  const { client } = await startApp({ account: 'hana@example.com' });
  const hana = await getAppInstall();
  // The answer to Hana's request is held back while she is unregistered and Dan registers, so that
  // it arrives in the middle of his registration.
  const release = servers.hold('getAppInstallInfo');
  const late = refreshAppInstallInfo();
  await settled();
  await unregister();
  // Not awaited here, because the checks below must run while this sign-in is still under way.
  const dan = signInUser({ account: 'dan@example.com', phoneNumber: '2025550199' });
  while (!state().registration.registered) await sleep(5);
  // Dan is registered, but his own install information isn't there yet. Null shows that nothing of
  // Hana's stands in for it.
  expect(await getAppInstall()).toBeNull();
  release();
  await late;
  expect(JSON.stringify(client.extract())).not.toContain(hana?.lineNumber);
  await dan;
  await settled();
  expect((await getAppInstall())?.lineNumber).toBe('2025550199');
});

test('a sign-out keeps its order, and a refusal in between doesn’t end the registration early', async () => {
  const { client } = await startAsCora();
  const steps: string[] = [];
  // Each step notes its name and whether the registration had ended by then, then acts as if the
  // gateway had refused a request in the middle of it. Had that refusal ended the registration,
  // the next step would be noted as "backup user, unregistered".
  const note = (name: string) => async () => {
    steps.push(`${name}${state().registration.registered ? '' : ', unregistered'}`);
    await unregisterSentUnder('appInstall', undefined);
  };
  jest.spyOn(MalwareSDK, 'deinit').mockImplementation(note('antivirus'));
  jest.spyOn(BackupSdk, 'logout').mockImplementation(note('backup user'));
  jest.spyOn(BackupSdk, 'deinitSDK').mockImplementation(note('backup'));
  jest.spyOn(RNConsent, 'clearConsent').mockImplementation(note('consents'));
  jest.spyOn(RNIntercom, 'logout').mockImplementation(note('chat'));
  jest.spyOn(webViewData, 'clear').mockImplementation(note('pages'));
  jest.spyOn(BackupSdk, 'closeApp').mockImplementation(note('close'));
  await logout(client);
  await settled();
  // The first four steps still need the registration, the last three run after its end. A changed
  // order or an early end would both show in this list.
  expect(steps).toEqual([
    'antivirus',
    'backup user',
    'backup',
    'consents',
    'chat, unregistered',
    'pages, unregistered',
    'close, unregistered',
  ]);
  // Seven refusals came in during the sign-out, yet it counts as one.
  expect(tracked('User signed out')).toHaveLength(1);
  expect(offersViewed.size).toBe(0);
});

test('once the wipe has begun every step runs, and the next start makes up for one that failed', async () => {
  const { client, identity } = await startAsCora();
  // Only the first call fails. The second, made by the next start, reaches the usual
  // implementation and succeeds.
  const clearConsent = jest.spyOn(RNConsent, 'clearConsent').mockRejectedValueOnce(new Error('Locked'));
  expectConsole(/consents: Error: Locked/);
  await logout(client);
  expect(state().registration.registered).toBe(false);
  await expectForgotten(identity);

  // Making another store on the same storage stands for a restart of the app. It finds the ending
  // still noted, runs the failed step again and then removes the note.
  await makeStore();
  expect(clearConsent).toHaveBeenCalledTimes(2);
  expect(await begunEnding.read()).toBeNull();
});

test('a start that finds a sign-out begun finishes it, at the gateway too', async () => {
  const { identity } = await startAsCora();
  // Read before the start, since the wipe removes it, while the request to the gateway must still
  // carry it.
  const token = await getSecureToken('APP_ACCESS_TOKEN');
  // This is the trace that a sign-out leaves when the app is closed before its end.
  await begunEnding.write('signOut');
  expect((await makeStore()).getState().registration.registered).toBe(false);
  await expectForgotten(identity);
  expect(servers.sent('signout').map(({ headers }) => headers.get('authorization'))).toEqual([
    `Bearer ${token}`,
  ]);
  expect(await begunEnding.read()).toBeNull();
});

test.each(['refused', 'followed by a new registration'])(
  'a sign-out that was %s is not taken up again',
  async (how) => {
    const { client } = await startAsCora();
    if (how === 'refused') {
      // The user's logout from the backup comes before the wipe, where a failure still calls the
      // sign-out off: the caller gets the error and the registration stays.
      jest.spyOn(BackupSdk, 'logout').mockRejectedValueOnce(new Error('Busy'));
      await expect(logout(client)).rejects.toThrow('Busy');
    } else {
      // The chat comes after the wipe, so the sign-out succeeds and leaves a step to make up for.
      // Dan's registration must not fall victim to that at the next start.
      jest.spyOn(RNIntercom, 'logout').mockRejectedValueOnce(new Error('Busy'));
      expectConsole(/chat: Error: Busy/);
      await logout(client);
      await signInUser({ account: 'dan@example.com' });
    }
    await settled();
    expect((await makeStore()).getState().registration.registered).toBe(true);
  },
);
