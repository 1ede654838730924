/*
 * Tests sign-up, sign-in, token renewal, one-time codes and sign-out against local servers, with
 * the real store and client. These are started once and shared by all tests, so the hooks reset
 * the registration and the servers around each one. Tests about timing hold back a server's
 * answer, let something else happen, and then release it. After each test a hook searches
 * everything that is kept in plain form for the password and the tokens.
 */
import { randomUUID } from 'node:crypto';
import { waitFor } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { connectLocalServers } from '@/testing/localServers';
import { startStore } from '@/testing/store';
import { type AppStore, storePromise } from '../appStore';
import { clientPromise } from '../client/client';
import { getRefreshedCredentials } from '../client/refreshCredentials';
import { startClient } from '../client/startClient';
import { unregister } from '../client/unregister';
import { refreshAppInstallInfo } from '../features/features';
import { ignore } from '../helpers/ignore';
import { sleep } from '../helpers/sleep';
import { clearTokens, createOktaConfig, getAccessToken, refreshTokens } from '../okta';
import { registerNewAppInstall } from '../registration/registerAppInstall';
import { getSecureToken, tokenKeys } from '../registration/secureTokens';
import { checkEmailRegistrationStatusForOkta, checkPhoneRegistrationStatusForOkta } from './accountChecks';
import { parseAuthError } from './authErrors';
import { customerContactInfo } from './customerContactInfo';
import { cacheYorvaneCustomerInfo, getPendingSignUp } from './customerInfo';
import { deprecatedSendMFACode, sendMFACode, verifyMFAVerificationCode } from './oneTimeCodes';
import { registerOkta } from './registerOkta';
import { isNewUser } from './registrationMode';
import { revokeTokens } from './revokeTokens';
import { saveAddress } from './saveAddress';
import { registerSeverCoreUser } from './serverCore';
import { signInOkta } from './signInOkta';

const servers = connectLocalServers();
const password = 'Rainy-Day7!';
const generic = 'Something went wrong, please try again.';
/**
 * Keeps the output quiet and records each call, so that afterEach can search the messages too.
 */
const log = jest.spyOn(console, 'error').mockImplementation(() => undefined);
let store: AppStore;

/** An address that no account has yet. */
const newEmail = () => `new-${randomUUID()}@example.com`;

/**
 * Undefined without a registration, and also for an install on which nobody is signed in.
 */
const user = () => {
  const { registration } = store.getState();
  return registration.registered && registration.level === 'user' ? registration.user : undefined;
};

/** The cache is kept in plain storage. */
const isCached = async (text: string) => JSON.stringify((await clientPromise).extract()).includes(text);

const codeCounters = () => store.getState().accountVerification.oneTimeCode;

beforeAll(async () => {
  // The three don't depend on each other's order here; the tests need all of them.
  await Promise.all([startStore(), startClient(), createOktaConfig()]);
  store = await storePromise;
});

beforeEach(async () => {
  // The connection is restored first, so that unregister can reach the servers after a test that
  // cut them off.
  servers.isReachable = true;
  servers.cutOff.clear();
  await unregister();
  await servers.idle();
  // Emptied only after the servers are idle; otherwise late requests of unregister would be
  // counted by the next test.
  servers.requests.length = 0;
});

afterEach(async () => {
  // An answer still under way could write to the store or the cache after the search.
  await servers.idle();
  const client = await clientPromise;
  // Key-value storage, the client's cache and the logged errors, joined into one text. Secure
  // storage is left out, as the tokens belong there.
  const plain = JSON.stringify([
    await keyValueStore.multiGet(await keyValueStore.getAllKeys()),
    client.extract(),
    log.mock.calls,
  ]);
  for (const secret of [password, ...(await Promise.all(tokenKeys.map(getSecureToken)))]) {
    // A token may be missing, for example after a failed sign-in. Searching for null would look
    // for the word "null" and fail without reason.
    if (secret) expect(plain.includes(secret)).toBe(false);
  }
});

describe('accounts at the identity provider', () => {
  test('signs up, and signs in again', async () => {
    const email = newEmail();
    const form = { firstName: 'Mia', lastName: 'Roth', password, lineNumber: '2025550150' };
    // The blanks around the address must be cut off: the user has to end up with the bare one.
    expect(await registerOkta({ ...form, email: ` ${email} ` })).toEqual({ success: true });
    expect(user()).toMatchObject({ email, verified: false });
    expect(await isNewUser()).toBe(true);

    // Drops the registration, so the sign-in has to find the account on the server and not in the
    // store.
    await unregister();
    expect(await signInOkta(`${email} `, password)).toEqual({ success: true });
    expect(user()?.email).toBe(email);
  });

  test.each([
    ['a taken e-mail', { email: 'cora@example.com' }, 'This email already exists. Please login.'],
    ['a taken number', { lineNumber: '2025550103' }, 'This phone number already exists. Please login.'],
    ['no e-mail address', { email: 'nobody' }, 'Invalid email or password'],
    ['a short password', { password: 'short' }, 'Invalid email or password'],
  ])('says why a sign-up fails: %s', async (_, input, reason) => {
    // The row's input comes last and replaces one valid field, so only that field can be the cause
    // of the refusal.
    const form = { email: newEmail(), password, lineNumber: '2025550150', ...input };
    expect(await registerOkta(form)).toEqual({ success: false, reason });
    // The flow with one-time codes has to give the same reason as the plain one.
    expect(await registerOkta({ ...form, isMfaFlow: true })).toEqual({ success: false, reason });
    // A sign-up that fails may not leave a registered install behind.
    expect(await getSecureToken('APP_ACCESS_TOKEN')).toBeFalsy();
  });

  // A locked account and a missing user get only the general text here, unlike a locked account on
  // the product's own server below.
  test.each([
    ['a wrong password', 'cora@example.com', 'Wrong-Day7!', 'Invalid email or password'],
    ['a locked account', 'locked@example.com', password, generic],
    ['an account that the gateway has no user for', 'nouser@example.com', password, generic],
  ])('says why a sign-in fails: %s', async (_, email, typed, reason) => {
    expect(await signInOkta(email, typed, '2025550150')).toEqual({ success: false, reason });
    expect(user()).toBeUndefined();
    expect(await getSecureToken('APP_ACCESS_TOKEN')).toBeFalsy();
  });

  test('a failed sign-in leaves an install alone that was there before', async () => {
    await registerNewAppInstall('2025550150', 'default');
    // Read before the attempt: cleaning up after a failed sign-in may remove only an install that
    // this sign-in has made itself.
    const token = await getSecureToken('APP_ACCESS_TOKEN');
    await signInOkta('cora@example.com', 'Wrong-Day7!', '2025550150');
    expect(await getSecureToken('APP_ACCESS_TOKEN')).toBe(token);
  });
});

describe('accounts on the product’s own server', () => {
  test('signs up, and signs in again', async () => {
    const email = newEmail();
    expect(await registerSeverCoreUser(email, password, 'register', '2025550150')).toEqual({ success: true });
    expect(user()).toMatchObject({ email, verified: false, whitelisted: false });

    await unregister();
    // The same call serves both ways; only the mode differs from the sign-up above.
    expect(await registerSeverCoreUser(email, password, 'signIn', '2025550150')).toEqual({ success: true });
    expect(user()?.email).toBe(email);
  });

  test.each([
    ['register', 'cora@example.com', password, 'This email already exists. Please login.'],
    ['signIn', 'cora@example.com', 'Wrong-Day7!', 'Invalid email or password'],
    [
      'signIn',
      'locked@example.com',
      password,
      'Account login is locked due to excessive failed attempts. Please try again in 30 minutes.',
    ],
  ] as const)('says why it fails to %s %s', async (mode, email, typed, text) => {
    const outcome = await registerSeverCoreUser(email, typed, mode, '2025550150');
    // The reason is a raw one here, and parseAuthError turns it into the text for the user.
    expect(parseAuthError(outcome.success ? '' : outcome.reason)).toBe(text);
  });

  test('says that the connection is missing', async () => {
    // Registered while the servers can still be reached, so it is the sign-in itself that meets
    // the missing connection.
    await registerNewAppInstall('2025550150', 'default');
    servers.isReachable = false;
    const outcome = await registerSeverCoreUser('cora@example.com', password, 'signIn');
    expect(outcome).toEqual({ success: false, reason: 'connection' });
  });

  test('a wrong password on the first try doesn’t block the second', async () => {
    const signIn = (typed: string) =>
      registerSeverCoreUser('cora@example.com', typed, 'signIn', '2025550150');
    // This attempt starts without an install. Whatever it leaves behind must not stand in the way
    // of the right password.
    expect(await signIn('Wrong-Day7!')).toMatchObject({ success: false });
    expect(await signIn(password)).toEqual({ success: true });
  });

  test('keeps a new account when the install can’t be refreshed after it', async () => {
    await registerNewAppInstall('2025550150', 'default');
    await servers.idle();
    // Cut off only once the registration's own requests are done. The account exists on the server
    // by the time the refresh fails, so reporting a failure would send the user to sign up twice.
    servers.cutOff.add('getAppInstallInfo');
    const email = newEmail();
    expect(await registerSeverCoreUser(email, password, 'register')).toEqual({ success: true });
    expect(user()?.email).toBe(email);
    expect(await getSecureToken('USER_ACCESS_TOKEN')).toBeTruthy();
  });

  // An answer requested before the sign-in knows nothing of the user. Arriving late, it must not
  // replace the user whom the sign-in has stored.
  test('knows the user better than an answer that was under way before', async () => {
    await registerNewAppInstall('2025550150', 'default');
    await servers.idle();
    const { registration } = store.getState();
    const appInstall = registration.registered ? registration.appInstall : undefined;
    const release = servers.hold('getAppInstallInfo');
    store.dispatch({ type: 'REGISTRATION/INITIALIZE', appInstall });
    // Waits until the request that the dispatch causes has really gone out and is held; otherwise
    // the sign-in could overtake it.
    await waitFor(() => expect(servers.sent('getAppInstallInfo')).toHaveLength(2));
    const outcome = registerSeverCoreUser('cora@example.com', password, 'signIn');
    // Gives the sign-in time to get ahead while the older answer is still held.
    await sleep(100);
    release();
    expect(await outcome).toEqual({ success: true });
    await servers.idle();
    expect(user()).toMatchObject({ email: 'cora@example.com', verified: true });
  });

  test('is no success when the registration ends meanwhile', async () => {
    await registerNewAppInstall('2025550150', 'default');
    await servers.idle();
    const release = servers.hold('getAppInstallInfo');
    const outcome = registerSeverCoreUser('cora@example.com', password, 'signIn');
    // More than one means that the sign-in has reached its own refresh, which is now held; the
    // first belongs to the registration above.
    await waitFor(() => expect(servers.sent('getAppInstallInfo').length).toBeGreaterThan(1));
    await unregister();
    release();
    // The account was accepted by the server, but no registration is left that it could belong to.
    expect(await outcome).toEqual({ success: false, reason: 'unknown' });
  });
});

test.each([
  [
    'stays, as its new user’s, when that succeeds',
    () => signInOkta('cora@example.com', password),
    { registered: true, user: { email: 'cora@example.com' } },
  ],
  [
    'ends when that has failed',
    () => registerSeverCoreUser('cora@example.com', 'Wrong-Day7!', 'signIn'),
    { registered: false },
  ],
])('a registration that the gateway refuses during a sign-in %s', async (_, signIn, after) => {
  await registerNewAppInstall('2025550150', 'default');
  await servers.idle();
  // Both operations are held, whichever of them the row uses, so the refusal surely arrives while
  // the sign-in is under way.
  const releases = ['registerOrSignInUsingOkta', 'signInToUser'].map(servers.hold);
  const late = signIn();
  // Makes the gateway refuse the install until mend is called.
  const mend = servers.answer('getAppInstallInfo', {
    errors: [{ message: 'Refused', extensions: { code: 'restricted' } }],
  });
  await refreshAppInstallInfo().catch(ignore);
  mend();
  await servers.idle();
  // The refusal doesn't end the registration yet: that waits for the outcome of the sign-in.
  // Success gives the install a new user and keeps it, while failure lets it end.
  expect(store.getState().registration.registered).toBe(true);
  for (const release of releases) release();
  await late;
  await servers.idle();
  expect(store.getState().registration).toMatchObject(after);
});

// Both kinds of account have to renew their tokens in the same way.
test.each([
  ['the identity provider', () => signInOkta('cora@example.com', password)],
  [
    'the product’s own server',
    () => registerSeverCoreUser('cora@example.com', password, 'signIn', '2025550150'),
  ],
])('the tokens of an account at %s are renewed, and the new ones kept', async (_, signIn) => {
  expect(await signIn()).toEqual({ success: true });
  // Read before the renewal, to be compared with the one that replaces it.
  const refreshToken = await getSecureToken('USER_REFRESH_TOKEN');
  const accessToken = await getRefreshedCredentials({ realm: 'user' });
  expect(accessToken).toBeTruthy();
  expect(await getSecureToken('USER_ACCESS_TOKEN')).toBe(accessToken);
  // The renewal hands out a new refresh token as well. If the old one stayed in storage, this
  // comparison would fail.
  expect(await getSecureToken('USER_REFRESH_TOKEN')).not.toBe(refreshToken);
});

describe('one-time codes', () => {
  // Only the code varies in most calls; the address has to be the one to which the code was sent.
  const check = (code: string, email = 'ben@example.com') =>
    verifyMFAVerificationCode({ code, type: 'EMAIL', contactInfo: { email } });

  test('lead from the code over the contact data to an account', async () => {
    const email = newEmail();
    expect(await sendMFACode({ email, method: 'EMAIL' })).toEqual({ success: true });
    expect(await check('999999', email)).toMatchObject({ success: false, reason: { code: 'code_invalid' } });
    // One code was sent and one wrong try was made. The right code then sets both counters back to
    // 0.
    expect(codeCounters()).toEqual({ numGenerated: 1, numAttempts: 1 });
    const answer = await check('123456', email);
    expect(codeCounters()).toEqual({ numGenerated: 0, numAttempts: 0 });

    // Data exists only on success, and the type demands the check. The token stands for the proven
    // contact in the calls that follow.
    const token = (answer.success && answer.data) || '';
    const contact = await customerContactInfo(token);
    expect(contact).toMatchObject({ email, address: { city: 'Portsmouth', zip: '03801' } });
    await cacheYorvaneCustomerInfo({ ...contact, token });
    expect(await getPendingSignUp()).toEqual({ ...contact, token });
    // The pending sign-up can be read back in full, yet the address may not appear in the client's
    // cache, which is stored in plain form.
    expect(await isCached(email)).toBe(false);

    const lineNumber = contact.lineNumber ?? '';
    // The line number comes from the contact data and isn't typed in, as in the real course of a
    // sign-up by code.
    expect(await registerOkta({ email, password, lineNumber, isMfaFlow: true })).toEqual({ success: true });
    expect(user()?.email).toBe(email);
    const address = { address1: '1 Quay', address2: null, city: 'Portsmouth', state: 'NH', zip: '03801' };
    const input = { address, lineNumber: { lineNumber }, customerToken: token, email };
    expect(await saveAddress(input)).toEqual({ success: true });
    // Only the ZIP differs from the input that has just succeeded, so the refusal can be due to
    // nothing else. It carries a code beside the text.
    expect(await saveAddress({ ...input, address: { ...address, zip: '?' } })).toEqual({
      success: false,
      reason: 'Please check the ZIP code.',
      code: 'invalid_address',
    });
  });

  // The local gateway answers each of these codes with a different error. The first two keep their
  // code and message; the third has no code and falls back to the general text.
  test.each([
    ['111111', { code: 'code_expired', message: 'This code has expired. Please ask for a new one.' }],
    [
      '222222',
      {
        code: 'email_verification_locked_message',
        message: 'Too many attempts. Please try again in 30 minutes.',
      },
    ],
    ['333333', { message: generic }],
  ])('says why the code %s is refused', async (code, reason) => {
    await deprecatedSendMFACode({ email: 'ben@example.com' });
    expect(await check(code)).toEqual({ success: false, reason });
  });

  test('a code that the gateway doesn’t send counts, and is no success', async () => {
    // Compared with the count read beforehand, so codes asked for by other tests don't matter. The
    // counter rises although sending fails, so repeated failures count too.
    const { numGenerated } = codeCounters();
    expect(await sendMFACode({ email: 'unsent@example.com', method: 'EMAIL' })).toEqual({
      success: false,
      reason: generic,
    });
    expect(codeCounters().numGenerated).toBe(numGenerated + 1);
  });
});

test('tells whether a contact has an account', async () => {
  // Starts from an empty cache: the answers must come from the server, and an address found in the
  // cache afterwards could only stem from these checks.
  await (await clientPromise).clearStore();
  expect(await checkEmailRegistrationStatusForOkta('cora@example.com')).toBe(true);
  expect(await checkPhoneRegistrationStatusForOkta('2025550160')).toBe(false);
  expect(await isCached('cora@example.com')).toBe(false);
});

describe('a sign-out forgets the identity provider’s tokens', () => {
  beforeEach(async () => {
    await signInOkta('cora@example.com', password);
    await servers.idle();
    // Proves that there are tokens to forget; without this, the check in afterEach could pass for
    // a sign-in that never worked.
    expect(await getAccessToken()).toMatchObject({ access_token: expect.any(String) });
  });
  // The common proof for the tests of this group, run before the outer afterEach: asking for a
  // token must reject.
  afterEach(() => expect(getAccessToken()).rejects.toThrow());

  test('without a connection', async () => {
    // The server can't be told of the sign-out, but the tokens on the phone have to go all the
    // same.
    servers.isReachable = false;
    await revokeTokens();
    expect(await getPendingSignUp()).toBeNull();
  });

  test('while a server doesn’t answer', async () => {
    const release = servers.hold('signout');
    // Switched on only after the sign-in and the hold, which run on real time. Advancing by 5000
    // ms gets past the wait for the held answer, and real time is back before the end is awaited.
    jest.useFakeTimers();
    const end = revokeTokens();
    await jest.advanceTimersByTimeAsync(5000);
    jest.useRealTimers();
    await end;
    // Released at last, so that the request can end and the outer hook finds the servers idle.
    release();
  });

  test('and those of a refresh that is still under way, which all share who ask for it', async () => {
    // Two callers ask at once, and both must get an answer, since Promise.all would reject if
    // either failed. The tokens are cleared while the refresh is under way, and its late result
    // must not put them back.
    const late = Promise.all([refreshTokens(), refreshTokens()]);
    await clearTokens();
    await late;
    await servers.idle();
  });
});
