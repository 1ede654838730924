import { identityProviderSdk as sdk } from '@/platform/identityProvider';
import { servers, settled, startApp } from '@/testing/app';
import { invalidPassword, unknown } from './account/registrationResult';
import { signInForOkta } from './account/signInOkta';
import { getAccessToken, isAuthenticated, onSignOutSuccess, refreshTokens, signOut } from './okta';

function attempt(username: string, password = 'Rainy-Day7!') {
  const onSuccess = jest.fn(async (accessToken: string) => accessToken);
  return { onSuccess, outcome: signInForOkta({ username, password, onSuccess }) };
}

/** The next sign-in reaches the provider only when the returned function is called. */
function holdNextSignIn(): () => void {
  const { promise, resolve } = Promise.withResolvers<void>();
  jest.spyOn(sdk, 'signIn').mockImplementationOnce((credentials) => promise.then(() => signIn(credentials)));
  return resolve;
}

const { signIn } = sdk;

/** Begins a sign-in, and waits until nobody waits for the provider's answer any more. */
async function outlast(username: string) {
  jest.useFakeTimers();
  const { onSuccess, outcome } = attempt(username);
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  expect(await outcome).toEqual(unknown);
  return onSuccess;
}

beforeEach(async () => {
  await startApp();
});

test('a silent provider is given up after 30 seconds, and its late answer signs nobody in', async () => {
  const release = holdNextSignIn();
  const onSuccess = await outlast('cora@example.com');
  await settled(release);
  expect(onSuccess).not.toHaveBeenCalled();
  await expect(getAccessToken()).rejects.toThrow();
});

test('a refresh that is never answered ends after a minute, so that the next one can be sent', async () => {
  await attempt('cora@example.com').outcome;
  jest.useFakeTimers();
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementationOnce(
      (_, request) => new Promise((_answer, fail) => request?.signal?.addEventListener('abort', fail)),
    );
  const onFailure = jest.fn();
  refreshTokens().catch(onFailure);
  await jest.advanceTimersByTimeAsync(61_000);
  jest.useRealTimers();
  expect(onFailure).toHaveBeenCalled();
  expect((await refreshTokens()).access_token).toBe((await getAccessToken()).access_token);
});

test('a renewal that brings no new refresh token keeps the last one, and one without any token keeps all', async () => {
  await attempt('cora@example.com').outcome;
  const first = await refreshTokens();
  const mend = servers.answer('/oauth2/default/v1/token', { access_token: 'second', id_token: 'second' });
  expect(await refreshTokens()).toMatchObject({ access_token: 'second', refresh_token: first.refresh_token });
  servers.answer('/oauth2/default/v1/token', {});
  await expect(refreshTokens()).rejects.toThrow();
  expect(await getAccessToken()).toEqual({ access_token: 'second' });
  mend();
  expect((await refreshTokens()).refresh_token).not.toBe(first.refresh_token);
});

test('a sign-out at the provider drops the tokens, and is told', async () => {
  await attempt('cora@example.com').outcome;
  expect(await isAuthenticated()).toEqual({ authenticated: true });
  const onSignedOut = jest.fn();
  const subscription = onSignOutSuccess(onSignedOut);
  await signOut();
  subscription.remove();
  expect(onSignedOut.mock.calls).toEqual([[{ resolveType: 'signed_out' }]]);
  expect(await isAuthenticated()).toEqual({ authenticated: false });
});

test('the late success of an earlier sign-in doesn’t let a wrong password in', async () => {
  const releaseFirst = holdNextSignIn();
  await outlast('cora@example.com');
  const releaseSecond = holdNextSignIn();
  const second = attempt('dan@example.com', 'wrong');
  await settled(releaseFirst);
  await settled(releaseSecond);
  expect(await second.outcome).toEqual(invalidPassword);
  await expect(getAccessToken()).rejects.toThrow();
});
