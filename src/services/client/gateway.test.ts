/*
 * Runs the store and the gateway clients against local servers, to check what becomes of requests
 * when tokens expire, answers fail or the registration changes underway. One store and one main
 * client serve all the tests, so a test that needs a fresh state registers again, and the line
 * number it picks decides how the local gateway behaves. `servers.requests` keeps what was sent,
 * `hold` keeps an answer back until it is released, and `answer` replaces one.
 */
import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { phone } from '@/platform/phone/phone';
import { connectLocalServers } from '@/testing/localServers';
import { startStore } from '@/testing/store';
import { checkForOktaAccount } from '../account/accounts.graphql';
import { registerSeverCoreUser } from '../account/serverCore';
import { type AppStore, storePromise } from '../appStore';
import { refreshAppInstallInfo } from '../features/features';
import { featuresQuery } from '../features/features.graphql';
import { sleep } from '../helpers/sleep';
import { registerNewAppInstall } from '../registration/registerAppInstall';
import { getSecureToken } from '../registration/secureTokens';
import { SecureKeyValueStorage } from '../storage/secureKeyValueStorage';
import { clientPromise } from './client';
import { SPEED_CHECK_TOKEN_KEYS } from './links/speedCheckAccessTokenLink';
import { getRefreshedCredentials } from './refreshCredentials';
import { speedCheckClient } from './speedCheckClient';
import { startClient } from './startClient';
import { unregister } from './unregister';

const servers = connectLocalServers();
let store: AppStore;

const registration = () => store.getState().registration;
const appInstall = () => {
  const state = registration();
  return state.registered ? state.appInstall : undefined;
};

/**
 * Waits for the requests that follow a registration before it empties the list, so that later
 * counts include only what the test itself causes.
 */
async function register(lineNumber: string): Promise<void> {
  expect(await registerNewAppInstall(lineNumber, 'default')).toBe(true);
  await servers.idle();
  servers.requests.length = 0;
}

/** An hour is enough for every access token. */
function letAccessTokensExpire(): void {
  // The real function is taken out first; calling `Date.now` inside the replacement would call the
  // replacement again, without end.
  const { now } = Date;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 3_600_000);
}

/**
 * Bypasses the cache, so every call really asks the gateway and has to show a token.
 */
const askForFeatures = async () => {
  const client = await clientPromise;
  const { data } = await client.query({
    query: featuresQuery,
    context: { realm: 'appInstall' },
    fetchPolicy: 'no-cache',
  });
  return data?.featureConfiguration;
};

beforeAll(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  await Promise.all([startStore(), startClient()]);
  store = await storePromise;
});

afterEach(async () => {
  await servers.idle();
  // Spying on a method that is already spied on gives the existing spy, so this brings the real
  // clock back whether or not a test has moved it. The wait comes first, so requests still
  // underway end under the clock they started with.
  jest.spyOn(Date, 'now').mockRestore();
});

describe('an expired access token', () => {
  test('is renewed once for requests that find it expired at the same time', async () => {
    await register('2025550143');
    letAccessTokensExpire();
    // Both requests go out with the same expired token and are refused. They have to share one
    // renewal, and each must still get its answer.
    const [isRefreshed, features] = await Promise.all([refreshAppInstallInfo(), askForFeatures()]);
    expect(isRefreshed).toBe(true);
    expect(features).toBeTruthy();
    expect(servers.sent('refreshToken')).toHaveLength(1);
    // The renewal itself must not carry the expired access token.
    expect(servers.sent('refreshToken')[0]?.headers.has('authorization')).toBe(false);
  });

  test('is renewed once also when one answer comes after the renewal', async () => {
    await register('2025550143');
    letAccessTokensExpire();
    // Keeps one refusal back until the other request has renewed the token. When it arrives at
    // last, the request has to go out again with the token that is there by then, not renew a
    // second time.
    const release = servers.hold('getFeatureConfiguration');
    const late = askForFeatures();
    await refreshAppInstallInfo();
    release();
    expect(await late).toBeTruthy();
    expect(servers.sent('refreshToken')).toHaveLength(1);
  });

  test('is renewed although the phone fails to store the first new tokens', async () => {
    await register('2025550143');
    letAccessTokensExpire();
    // The failures hit the phone's secure storage, not the gateway. They may cost neither the
    // registration nor the credentials.
    phone.fail('RNSecureKeyValueStorage.setString', new Error('Busy'));
    phone.fail('RNSecureKeyValueStorage.setString', new Error('Busy'));
    await refreshAppInstallInfo();
    expect(await getRefreshedCredentials({ realm: 'appInstall' })).toBeTruthy();
    expect(registration().registered).toBe(true);
  });

  test('ends the registration when the gateway refuses to renew it', async () => {
    // For this number the local gateway refuses the renewal. The refusal must clear the
    // registration and the refresh token, and lead back to the screens before registration.
    await register('2025550182');
    letAccessTokensExpire();
    expect(await refreshAppInstallInfo()).toBe(false);
    await servers.idle();
    expect(registration().registered).toBe(false);
    expect(await getSecureToken('APP_REFRESH_TOKEN')).toBeFalsy();
    expect(store.getState().navigation.navigator).toBe('PreRegistration');
  });

  test.each([
    ['refuses', '2025550182'],
    ['grants', '2025550143'],
  ])('leaves a newer registration alone when the gateway %s the renewal too late', async (_, lineNumber) => {
    await register(lineNumber);
    letAccessTokensExpire();
    const release = servers.hold('refreshToken');
    const late = getRefreshedCredentials({ realm: 'appInstall' });
    // Gives the renewal time to leave with the old refresh token before the new registration
    // replaces it.
    await sleep(20);
    await registerNewAppInstall('2025550144', 'default');
    // Noted before the late answer is let through. Whether that answer grants or refuses, it must
    // yield no credentials and leave this token in place.
    const refreshToken = await getSecureToken('APP_REFRESH_TOKEN');
    release();
    expect(await late).toBeNull();
    await servers.idle();
    expect(appInstall()?.lineNumber).toBe('2025550144');
    expect(await getSecureToken('APP_REFRESH_TOKEN')).toBe(refreshToken);
  });
});

describe('an answer "restricted"', () => {
  test('ends the registration', async () => {
    await registerNewAppInstall('2025550180', 'default');
    // Whether the call itself fails doesn't matter here; only the state it leaves behind is
    // checked.
    await refreshAppInstallInfo().catch(() => undefined);
    await servers.idle();
    expect(registration().registered).toBe(false);
    expect(await getSecureToken('APP_ACCESS_TOKEN')).toBeFalsy();
  });

  test('says nothing about a newer registration', async () => {
    // Set before the registration, so that no "restricted" can get through early. It is released
    // only when the second number is registered, and must not end that registration.
    const release = servers.hold('getAppInstallInfo');
    await registerNewAppInstall('2025550180', 'default');
    const late = refreshAppInstallInfo().catch(() => undefined);
    await sleep(20);
    await registerNewAppInstall('2025550144', 'default');
    release();
    await late;
    await servers.idle();
    expect(appInstall()?.lineNumber).toBe('2025550144');
  });
});

test('a request that is tried again doesn’t go out under a newer registration', async () => {
  await register('2025550143');
  // The first request brings the usual answer back, registers another number and then fails like a
  // lost connection, which is normally tried again. A repeated request would now succeed under the
  // wrong registration, so the test expects a rejection and a single request.
  const mend = servers.answer('getFeatureConfiguration', async () => {
    mend();
    await registerNewAppInstall('2025550144', 'default');
    throw new TypeError('fetch failed');
  });
  await expect(askForFeatures()).rejects.toThrow();
  expect(servers.sent('getFeatureConfiguration')).toHaveLength(1);
});

describe('an answer of the gateway', () => {
  const { fetch } = globalThis;
  afterEach(() => {
    globalThis.fetch = fetch;
    jest.useRealTimers();
  });

  test('is read also when a refusal has a status of its own', async () => {
    await register('2025550143');
    letAccessTokensExpire();
    // Passes every request on, but gives answers that contain errors the status 401. The body must
    // still be read, or the expired token wouldn't be recognized and renewed.
    globalThis.fetch = async (...request) => {
      const text = await (await fetch(...request)).text();
      const headers = { 'content-type': 'application/json; charset=utf-8' };
      return new Response(text, { status: text.includes('"errors"') ? 401 : 200, headers });
    };
    expect(await refreshAppInstallInfo()).toBe(true);
    expect(servers.sent('refreshToken')).toHaveLength(1);
  });

  test('is waited for only so long, once, also when it has begun', async () => {
    await register('2025550143');
    // The headers arrive at once, but the body never sends anything or ends. A time limit that
    // stopped at the headers would wait forever.
    const endless = jest.fn(async () => new Response(new ReadableStream()));
    globalThis.fetch = endless;
    // Only now, because the registration above needs real time to pass.
    jest.useFakeTimers();
    const failure = askForFeatures().catch(({ message }) => message);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(await failure).toBe('Network request failed');
    // A second minute shows that a request that ran out of time isn't repeated.
    await jest.advanceTimersByTimeAsync(60_000);
    expect(endless).toHaveBeenCalledTimes(1);
  });

  // The number counts all requests, the first included: a 504 is tried once more, a 503 or a lost
  // connection four times more.
  test.each([
    ['twice when the gateway times out', 2, async () => new Response('Gateway Time-out', { status: 504 })],
    ['five times when it is away', 5, async () => new Response('Unavailable', { status: 503 })],
    ['five times when the connection does', 5, () => Promise.reject(new TypeError('fetch failed'))],
  ])('is asked for %s', async (_, tries, answer) => {
    await register('2025550143');
    const failing = jest.fn(answer);
    globalThis.fetch = failing;
    await expect(askForFeatures()).rejects.toThrow();
    expect(failing).toHaveBeenCalledTimes(tries);
  });
});

test('a sign-out leaves nothing in the cache, also not of an answer that comes before it ends', async () => {
  await register('2025550143');
  const client = await clientPromise;
  // Starts from an empty cache, so the check before the sign-out proves that the refresh has
  // filled it.
  await client.clearStore();
  await refreshAppInstallInfo();
  expect(client.extract()).not.toEqual({});
  await unregister();
  // Longer than the cache's write delay of 1000 ms, so a write still planned at the sign-out would
  // show up in storage by now.
  await sleep(1100);
  expect(client.extract()).toEqual({});
  expect(await keyValueStore.getItem(storageKeys.gatewayCache)).toBeNull();
});

test('a request carries the token of its realm, and of no other', async () => {
  const tokensSent = async () => {
    const client = await clientPromise;
    servers.requests.length = 0;
    // One after the other, so the list of headers has the order of the realms. Undefined must act
    // like 'user': no token before the sign-in, the user's token after it.
    for (const realm of ['none', 'appInstall', 'user', undefined] as const) {
      await client.query({
        query: checkForOktaAccount,
        variables: { appBrandingKey: 'other', email: 'cora@example.com' },
        context: { realm },
        fetchPolicy: 'no-cache',
      });
    }
    return servers.sent('checkForOktaAccount').map(({ headers }) => headers.get('authorization'));
  };
  await register('2025550143');
  const install = `Bearer ${await getSecureToken('APP_ACCESS_TOKEN')}`;
  expect(await tokensSent()).toEqual([null, install, null, null]);

  expect(await registerSeverCoreUser('cora@example.com', 'Rainy-Day7!', 'signIn')).toEqual({ success: true });
  // The sign-in adds a second token; requests of the install must go on using their own.
  const user = `Bearer ${await getSecureToken('USER_ACCESS_TOKEN')}`;
  expect(await tokensSent()).toEqual([null, install, user, user]);
});

test('the speed check’s client also sends the token of its page', async () => {
  await register('2025550143');
  // Put straight into secure storage, where the link looks for it. It travels in a header of its
  // own, beside the install's token and not in its place.
  await SecureKeyValueStorage.setString(SPEED_CHECK_TOKEN_KEYS, 'from the page', 'default');
  const client = await speedCheckClient();
  await client.query({ query: featuresQuery, context: { realm: 'appInstall' }, fetchPolicy: 'no-cache' });
  const headers = servers.sent('getFeatureConfiguration')[0]?.headers;
  expect(headers?.get('X-Speed-Check-Authorization')).toBe('from the page');
  expect(headers?.get('authorization')).toBe(`Bearer ${await getSecureToken('APP_ACCESS_TOKEN')}`);
  expect(headers?.get('Accept-Language')).toBe('en-US');
});

test('an error that invites another try is tried once more', async () => {
  // With this number the local gateway first answers with such an error, so getting features at
  // all proves the second try.
  await register('2025550183');
  expect(await askForFeatures()).toBeTruthy();
});
