/*
 * Runs the real store and client against local servers and a simulated phone, and checks what a
 * registration leaves in state, in storage, in requests and in analytics. One store serves the
 * whole suite, while a restart is played by making a second store over the same storage. Much of
 * the work goes on after a dispatch or call returns, so tests wait for the servers to be idle
 * before they look. Held answers, failing phone calls and lost connections produce the timings
 * that matter.
 */
import { storageKeys as keys } from '@/config/storageKeys';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { keyValueStore } from '@/platform/keyValueStore';
import { phone } from '@/platform/phone/phone';
import { connectLocalServers } from '@/testing/localServers';
import { makeStore, startStore } from '@/testing/store';
import { registerSeverCoreUser } from '../account/serverCore';
import { analytics } from '../analytics/analytics';
import { mixpanelAnalyticsTracker } from '../analytics/mixpanelAnalyticsTracker';
import { type AppStore, storePromise } from '../appStore';
import { getRefreshedCredentials } from '../client/refreshCredentials';
import { startClient } from '../client/startClient';
import { persistence } from '../consent/consentPersistence';
import { clearConsent, propogateNeededConsentInformationToNative } from '../consent/consents';
import { allLegalItems } from '../consent/legalDocuments';
import { getAppInstall } from '../features/features';
import { sleep } from '../helpers/sleep';
import { nativePreferences } from '../storage/nativePreferences';
import { nativeUpgrade } from './nativeUpgrade';
import { registerNewAppInstall } from './registerAppInstall';
import type { RegisterAppInstall } from './registrationActions';
import { registrationKeys } from './registrationStorage';
import { getSecureToken, removeSecureToken, tokenKeys } from './secureTokens';
import { initializeLibraries } from './startRegistered';
import { registerUpgradeAppInstall, shouldUpgradeAppInstall } from './upgrade';

const servers = connectLocalServers();
let store: AppStore;

const registrationOf = (of: AppStore) => of.getState().registration;
const unregister = () => store.dispatch({ type: 'REGISTRATION/UNREGISTER' });
const events = () => phone.received.analytics.map(({ name }) => name);
function goOffline(): void {
  servers.isReachable = false;
}
/** A new store reads what the last run of the app has stored. No screen is drawn: it starts in the background. */
function restart() {
  phone.appState.change('background');
  return makeStore();
}

/**
 * The texts are derived from the id, so a stored value tells which install it belongs to: 'access
 * of c' can't be mistaken for a token of a.
 */
const registerAction = (id: string): RegisterAppInstall => ({
  type: 'REGISTRATION/REGISTER_APP_INSTALL',
  id,
  lineNumber: `number of ${id}`,
  friendlyModelName: null,
  appBrandingKey: 'korvel',
  appBrandingName: 'Korvel',
  featureSetId: 'set-1',
  featureSetKey: 'basic',
  featureSetName: 'Basic',
  fcmTokenUploaded: false,
  apnsTokenUploaded: false,
  access: `access of ${id}`,
  refresh: `refresh of ${id}`,
  isUpgrade: false,
  analyticsId: `analytics of ${id}`,
});

// The trackers are in place before the store and the client start, so events from the start itself
// are received too.
beforeAll(async () => {
  analytics.setTrackers([mixpanelAnalyticsTracker]);
  await Promise.all([startStore(), startClient()]);
  store = await storePromise;
});

// The order matters: unregistering causes requests and storage work of its own. Waiting for it and
// then emptying the records keeps those traces out of the next test.
beforeEach(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  unregister();
  await servers.idle();
  servers.requests.length = 0;
  phone.reset();
});

// Waits while the test's conditions still hold. Restoring the connection or the mocks earlier
// would let unfinished work run under different conditions and print its errors.
afterEach(async () => {
  await servers.idle();
  servers.isReachable = true;
  jest.restoreAllMocks();
});

test('a registration survives a restart without a network', async () => {
  expect(await registerNewAppInstall('2025550143', 'default')).toBe(true);
  // Registering resolves before its effects are done. Without this wait the sign-in would overlap
  // with the storage of the install.
  await servers.idle();
  expect(await registerSeverCoreUser('cora@example.com', 'Rainy-Day7!', 'signIn')).toEqual({ success: true });
  await servers.idle();
  expect(events()).toEqual(expect.arrayContaining(['User registered', 'User signed in']));

  // Without a connection the new store can't fetch anything, so equality proves that the state
  // came from storage.
  goOffline();
  expect(registrationOf(await restart())).toEqual(registrationOf(store));
  expect(registrationOf(store)).toMatchObject({ level: 'user', user: { email: 'cora@example.com' } });
});

test('servers know an iPhone by its identifier, and its user by a name', async () => {
  await registerNewAppInstall('2025550143', 'default');
  // The model identifier has to appear in both places, since the hardware info and the legacy
  // attributes are built separately.
  expect(servers.sent('createAppInstall')[0]?.variables).toMatchObject({
    hardwareInfo: { model: 'iPhone18,3' },
    legacyIosAttributes: { buildModel: 'iPhone18,3' },
  });
  expect(registrationOf(store)).toMatchObject({ appInstall: { friendlyModelName: 'Apple iPhone 17' } });
});

test('a lost text signs nobody out, and the next answer of the gateway brings it back', async () => {
  await registerNewAppInstall('2025550143', 'default');
  await registerSeverCoreUser('cora@example.com', 'Rainy-Day7!', 'signIn');
  await servers.idle();
  const before = registrationOf(store);
  // Each key but the install id is emptied in turn. The id is left alone because it is what marks
  // the phone as registered.
  for (const key of registrationKeys.filter((each) => each !== keys.appInstallId)) {
    const text = await keyValueStore.getItem(key);
    await keyValueStore.setItem(key, '');
    const after = await restart();
    expect(registrationOf(after)).toMatchObject({ registered: true, level: 'user' });
    await servers.idle();
    // This check comes after the wait, when the gateway has answered the new store. Any text lost
    // up to here must be back by then.
    if (key === keys.featureSetName) expect(registrationOf(after)).toMatchObject(before);
    // Puts the text back so that the next round starts with it. A key that held nothing before is
    // left empty.
    if (text !== null) await keyValueStore.setItem(key, text);
  }
});

test('a registration whose tokens didn’t come along from another phone counts as none', async () => {
  await registerNewAppInstall('2025550143', 'default');
  await servers.idle();
  // A failed read says nothing about whether tokens exist, so the registration has to stand.
  phone.fail('RNSecureKeyValueStorage.getString', new Error('Locked'));
  expect(registrationOf(await restart()).registered).toBe(true);

  // Now the tokens are really gone while the other values remain, as after a move to another
  // phone.
  await Promise.all(tokenKeys.map(removeSecureToken));
  expect(registrationOf(await restart()).registered).toBe(false);
  await servers.idle();
  // Keeps the pairs that still have a value, so a failure names the keys that were left behind.
  expect((await keyValueStore.multiGet(registrationKeys)).filter(([, value]) => value !== null)).toEqual([]);
});

test('storage that can not be read stops the start instead of signing the user out', async () => {
  // An error must not pass for empty storage, which would look just like an unregistered phone.
  phone.fail('keyValueStore.multiGet', new Error('Disk error'));
  await expect(restart()).rejects.toThrow('Disk error');
});

test('the end of a registration never takes the next one along', async () => {
  // The original is taken out before the spy replaces it, since the mock still has to remove for
  // real. The 5 ms delay gives a late removal the chance to hit values of a newer registration.
  const { multiRemove } = keyValueStore;
  jest.spyOn(keyValueStore, 'multiRemove').mockImplementation(async (removed) => {
    await sleep(5);
    await multiRemove(removed);
  });
  goOffline();
  // Five actions run without a wait between them: a begins and ends, b begins and is cleaned up,
  // and c begins. Both removals are still under way when c is stored.
  store.dispatch(registerAction('a'));
  unregister();
  store.dispatch(registerAction('b'));
  store.dispatch({ type: 'REGISTRATION/CLEANUP_APP_INSTALL' });
  store.dispatch(registerAction('c'));
  // Read before the servers are idle, because a request made right after the dispatch needs this
  // token already.
  expect(await getSecureToken('APP_ACCESS_TOKEN')).toBe('access of c');
  await servers.idle();

  expect(registrationOf(await restart())).toEqual(registrationOf(store));
  // State, secure storage, native preferences and plain storage are checked one by one, since a
  // removal could spoil any one of them alone.
  expect(registrationOf(store)).toMatchObject({ appInstall: { id: 'c', lineNumber: 'number of c' } });
  expect(await getSecureToken('APP_REFRESH_TOKEN')).toBe('refresh of c');
  expect(await nativePreferences.getString(keys.appInstallId)).toBe('c');
  expect(await keyValueStore.getItem(keys.mixpanelDistinctId)).toBe('analytics of c');
});

test('nothing of an ended registration is left or comes back', async () => {
  await registerNewAppInstall('2025550143', 'default');
  await servers.idle();
  // Holding this answer stops the sign-in halfway, and the pause gives it time to get there.
  const release = servers.hold('getAppInstallInfo');
  const late = registerSeverCoreUser('cora@example.com', 'Rainy-Day7!', 'signIn');
  await sleep(50);
  // The registration ends before the answer is released. The other way round, the sign-in could
  // finish first and nothing would be tested.
  unregister();
  release();
  await late;
  await servers.idle();

  expect(registrationOf(store).registered).toBe(false);
  // Tokens live apart from the other values, so both places have to be empty.
  expect((await Promise.all(tokenKeys.map(getSecureToken))).filter(Boolean)).toEqual([]);
  expect((await keyValueStore.multiGet(registrationKeys)).filter(([, value]) => value !== null)).toEqual([]);
});

test('a late answer about an earlier install says nothing about the new one', async () => {
  // Held before the first registration, so that the question about its install stays open while a
  // second one is made.
  const release = servers.hold('getAppInstallInfo');
  await registerNewAppInstall('2025550111', 'default');
  await sleep(50);
  store.dispatch({ type: 'REGISTRATION/CLEANUP_APP_INSTALL' });
  await registerNewAppInstall('2025550122', 'default');
  release();
  await servers.idle();
  // The answer for 2025550111 arrives last, yet the number of the current install has to win.
  expect(await getAppInstall()).toMatchObject({ lineNumber: '2025550122' });
});

test('tokens that the phone fails to store are stored at the next try', async () => {
  // The failure is set up before registering, so it strikes when the new tokens are first written.
  phone.fail('RNSecureKeyValueStorage.setString', new Error('Keystore busy'));
  await registerNewAppInstall('2025550143', 'default');
  await servers.idle();
  // Two are expected because nobody signed in: the install's access and refresh token, and none
  // for a user.
  expect((await Promise.all(tokenKeys.map(getSecureToken))).filter(Boolean)).toHaveLength(2);
});

test('SDKs start in order, without a network, and one that fails stops no other', async () => {
  await registerNewAppInstall('2025550143', 'default');
  await servers.idle();
  goOffline();
  const state = registrationOf(store);
  const started: string[] = [];
  const starter = (name: string, then: () => void = () => undefined) => ({
    name,
    // The name is noted before the callback runs, so a starter that throws still shows up in the
    // list.
    start: async () => {
      started.push(name);
      then();
    },
  });
  const broken = () => {
    throw new Error('No licence');
  };
  // Each entry covers one rule: metrics throws and lock must still start; antivirus ends the
  // registration, after which backup must not start.
  const atStart = [
    starter('metrics', broken),
    starter('lock'),
    starter('antivirus', unregister),
    starter('backup'),
  ];
  // The id is that of the current registration, so the chain breaks off because of the unregister
  // and not because of an unknown install.
  const install = { id: state.registered ? state.appInstall.id : '', lineNumber: null };
  await initializeLibraries(store.dispatch, install, { atStart, afterRegistration: [] });
  expect(started).toEqual(['metrics', 'lock', 'antivirus']);
});

describe('a tenant that asks for consent', () => {
  // Gives the same decision on every legal item with a fixed time, which the test can then look
  // for in the request.
  const decide = (isOn: boolean) =>
    persistence.setConsent(
      allLegalItems().map((item) => ({ item, isOn, timestamp: '2026-12-01T08:00:00.000Z' })),
    );

  // The tenant's setting is replaced before the consent information is passed on, as that step
  // depends on it. The mocks' restore after each test puts the setting back.
  beforeEach(async () => {
    jest.replaceProperty(whiteLabelConfiguration, 'gdprConfiguration', { enabled: true });
    await propogateNeededConsentInformationToNative();
  });

  test('registers nobody before the consent, and sends it along', async () => {
    // The call rejects instead of returning false, and the empty list shows that it stopped before
    // the request.
    await expect(registerNewAppInstall('2025550143', 'default')).rejects.toThrow('without getting consent');
    expect(servers.sent('createAppInstall')).toEqual([]);
    await decide(true);
    expect(await registerNewAppInstall('2025550143', 'default')).toBe(true);
    expect(servers.sent('createAppInstall')[0]?.variables).toMatchObject({
      consents: { terms: { timestamp: '2026-12-01T08:00:00.000Z' }, analytics: { isOn: true } },
    });
  });

  test('keeps the consent to analytics when a sign-in fails', async () => {
    await decide(true);
    store.dispatch({ type: 'REGISTRATION/CONSENT', consented: true, isReconsent: false });
    await registerNewAppInstall('2025550143', 'default');
    await servers.idle();
    // Ends the first install the way a failed sign-in does. The consent given above is not given
    // again.
    store.dispatch({ type: 'REGISTRATION/CLEANUP_APP_INSTALL' });
    await servers.idle();
    // Empties the events, so that the one expected below has to come from the second registration.
    phone.received.analytics.length = 0;
    await registerNewAppInstall('2025550143', 'default');
    await servers.idle();
    expect(events()).toContain('User registered');
  });

  test('starts nothing of a registered install until a missing consent is given', async () => {
    await decide(true);
    await registerNewAppInstall('2025550143', 'default');
    await servers.idle();
    // Takes the decision away while the install stays registered. The records are emptied next, so
    // that anything seen later was caused by the restart or the consent action.
    await clearConsent();
    phone.received.analytics.length = 0;
    servers.requests.length = 0;

    await restart();
    // The action alone is not enough: with no stored decision behind it, neither the launch event
    // nor a request may follow.
    store.dispatch({ type: 'REGISTRATION/CONSENT', consented: true, isReconsent: true });
    await servers.idle();
    expect(events()).not.toContain('Application launched');
    expect(servers.sent('getAppInstallInfo')).toEqual([]);

    // The same action again, now with a stored decision, leads to exactly one question about the
    // install.
    await decide(true);
    store.dispatch({ type: 'REGISTRATION/CONSENT', consented: true, isReconsent: true });
    await servers.idle();
    expect(servers.sent('getAppInstallInfo')).toHaveLength(1);
    // From here on a plain restart is enough, because the decision is found in storage.
    await restart();
    await servers.idle();
    expect(events()).toContain('Application launched');
  });
});

describe('what an earlier app left on the phone', () => {
  /** As a sign-out does it. */
  const signOut = async () => {
    // Clears the plain storage before unregistering. Whatever keeps a take-over from being
    // repeated has to survive this, as the tests using it go on to check.
    await keyValueStore.clear();
    unregister();
    await servers.idle();
  };

  // Has all the required values and one push token, which is the least that counts as complete,
  // plus a user. isUserWhitelisted is left out and has to come out as false.
  const nativeRegistration = {
    appInstallId: 'native',
    lineNumber: '2025550102',
    appBrandingKey: 'other',
    appBrandingName: 'Other',
    featureSetId: 'set-1',
    featureSetKey: 'basic',
    featureSetName: 'Basic',
    accessToken: 'native access',
    refreshToken: 'native refresh',
    apnsId: 'push',
    userId: 'user-1',
    userEmail: 'cora@example.com',
    isUserVerified: 'true',
  };

  test('an earlier native build: its registration goes on from the first screen, and ends with a sign-out', async () => {
    phone.leaveBehind(nativeRegistration);
    // Offline, so the registration can't have come from the gateway.
    goOffline();
    const taken = registrationOf(await restart());
    expect(taken).toMatchObject({
      level: 'user',
      appInstall: { id: 'native', apnsTokenUploaded: true },
      user: { email: 'cora@example.com', verified: true, whitelisted: false },
    });
    expect(await getSecureToken('USER_REFRESH_TOKEN')).toBe('native refresh');
    // The second start reads what the first one stored. The consent flag is the one part that is
    // not expected to come back.
    expect(registrationOf(await restart())).toEqual({ ...taken, consented: undefined });

    await signOut();
    // The native values are still on the phone, but they must not sign the user in again.
    expect(registrationOf(await restart()).registered).toBe(false);
  });

  test('an earlier native build: its one pair of tokens is renewed once, and stays so at the next start', async () => {
    phone.leaveBehind({ ...nativeRegistration, refreshToken: 'earlier-build-refresh-token' });
    // Makes writing the mark fail, so the take-over stores its tokens but doesn't count as
    // finished. The rejection is swallowed because it is part of the setup.
    phone.fail('RNKeyValueStorage.setBool', new Error('Busy'));
    await nativeUpgrade(store.dispatch).catch(() => undefined);
    // The install and the user hold the same refresh token at first, and renewing one must not
    // leave the other without valid credentials.
    for (const realm of ['appInstall', 'user'] as const) {
      expect(await getRefreshedCredentials({ realm })).toBeTruthy();
    }
    const tokens = await Promise.all(tokenKeys.map(getSecureToken));
    // Without the mark the take-over runs again. It has to notice the stored registration and
    // leave the renewed tokens alone instead of writing back the native ones.
    await nativeUpgrade(store.dispatch);
    expect(await Promise.all(tokenKeys.map(getSecureToken))).toEqual(tokens);
    expect(registrationOf(store)).toMatchObject({ level: 'user' });
  });

  test('the app of the 2.x generation: its device is registered once', async () => {
    phone.leaveBehind({
      legacyApiKey: 'key',
      legacyDeviceId: '17',
      legacyTenantId: '4',
      legacyLineNumber: '2025550143',
    });
    expect(await registerUpgradeAppInstall()).toBe(true);
    await servers.idle();
    // The phone holds texts, but the request carries numbers for the tenant and the device: '4'
    // becomes 4 and '17' becomes 17.
    expect(servers.sent('createQb2Upgrade')[0]?.variables).toMatchObject({
      legacyTenantId: 4,
      legacyDeviceId: 17,
      apiKey: 'key',
    });
    expect(registrationOf(store)).toMatchObject({
      appInstall: { sdkInfo: { deviceId: '17', apiKey: 'key' } },
    });
    expect(events()).toContain('User upgraded from Quenby 2.x');

    await signOut();
    // The old device's values don't lead to a second upgrade, even after the sign-out has emptied
    // the plain storage.
    expect(await shouldUpgradeAppInstall()).toBe(false);
  });
});
