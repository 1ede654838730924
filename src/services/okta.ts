import {
  OKTA_CLIENT_ID,
  OKTA_DISCOVERY_URI,
  OKTA_END_SESSION_REDIRECT_URI,
  OKTA_REDIRECT_URI,
} from '@/config/environment';
import { type IdentityProviderEvents, identityProviderSdk as sdk } from '@/platform/identityProvider';
import { ignore } from './helpers/ignore';

/** Stands before every user name unless the carrier has a prefix of its own. */
const DEFAULT_PREFIX = 'QB__';

/** The provider doesn't know this user name and password. */
export const oktaAuthFailedCode = '-1000';

/** Only a new sign-in helps, unlike when the provider can't be reached. */
export const isRefreshRefused = (failure: unknown): boolean =>
  ['-500', '-600'].includes(String((failure as { code?: unknown } | undefined)?.code));

const oktaConfig = {
  issuer: OKTA_DISCOVERY_URI,
  clientId: OKTA_CLIENT_ID,
  redirectUri: OKTA_REDIRECT_URI,
  endSessionRedirectUri: OKTA_END_SESSION_REDIRECT_URI,
  discoveryUri: OKTA_DISCOVERY_URI,
  scopes: ['openid', 'profile', 'phone', 'address', 'email', 'offline_access', 'groups'],
  requireHardwareBackedKeyStore: false,
};

/** Without its settings, a build has no sign-in through the identity provider. */
export async function createOktaConfig(): Promise<void> {
  const { clientId, redirectUri, endSessionRedirectUri, discoveryUri } = oktaConfig;
  if (!clientId || !redirectUri || !endSessionRedirectUri || !discoveryUri) return;
  sdk.createConfig(oktaConfig).catch(ignore);
}

const SIGN_IN_TIME_LIMIT = 30_000;

/** The newest sign-in; it names its user once it has succeeded. */
let latest: { isOver(): boolean; signedIn: Promise<string | undefined> } | undefined;

/** Answers with the access token. Fails with the provider's error, and when the provider stays silent. */
export function signIn({
  username,
  password,
  prefix = DEFAULT_PREFIX,
}: {
  username: string;
  password: string;
  prefix?: string;
}): Promise<string> {
  const account = `${prefix}${username}`;
  let state: 'asked' | 'accepted' | 'over' = 'asked';
  const answer = new Promise<string>((resolve, reject) => {
    let accessToken: string | undefined;
    const end = () => {
      state = 'over';
      clearTimeout(limit);
      subscription.remove();
    };
    // The event doesn't say whose it is, so it counts only once the SDK has accepted this very request.
    const succeed = () => {
      if (state !== 'accepted' || !accessToken) return;
      end();
      resolve(accessToken);
    };
    const fail = (error: unknown) => {
      end();
      reject(error);
    };
    const limit = setTimeout(() => fail(new Error('The provider stays silent')), SIGN_IN_TIME_LIMIT);
    const subscription = onSignInSuccess((event) => {
      accessToken = event.accessToken;
      succeed();
    });
    sdk.signIn({ username: account, password }).then(() => {
      if (state === 'over') return void dropLateTokens(account).catch(ignore);
      state = 'accepted';
      succeed();
    }, fail);
  });
  latest = { isOver: () => state === 'over', signedIn: answer.then(() => account, ignore) };
  return answer;
}

/** The SDK keeps the tokens of a sign-in that nobody waits for any more, also in place of another user's. */
async function dropLateTokens(account: string): Promise<void> {
  const newest = latest;
  const signedInSince = newest?.isOver() ? undefined : await newest?.signedIn;
  if (signedInSince || newest !== latest || (await newest?.signedIn) === account) return;
  await sdk.clearTokens();
}

/** @offered The SDK’s sign-in through the browser, which no screen starts. */
export const browserSignIn = () => sdk.signInWithBrowser();
/** @offered Every call of the SDK is here; a sign-out clears the tokens. */
export const signOut = () => sdk.signOut();
/** @offered Every call of the SDK is here. */
export const isAuthenticated = () => sdk.isAuthenticated();
export const getAccessToken = () => sdk.getAccessToken();
export const getIdToken = () => sdk.getIdToken();
export const revokeAccessToken = () => sdk.revokeAccessToken();
export const revokeIdToken = () => sdk.revokeIdToken();
export const revokeRefreshToken = () => sdk.revokeRefreshToken();

let refresh: ReturnType<typeof sdk.refreshTokens> | undefined;

/** A refresh token is good for one refresh, so whoever asks while one is under way gets the same tokens. */
export function refreshTokens(): ReturnType<typeof sdk.refreshTokens> {
  refresh ??= sdk.refreshTokens().finally(() => {
    refresh = undefined;
  });
  return refresh;
}

/** Also takes back the tokens of a refresh that is still under way. */
export async function clearTokens(): Promise<void> {
  refresh?.then(() => sdk.clearTokens()).catch(ignore);
  await sdk.clearTokens();
}

/** A subscription to one event of the SDK, with the fields named as the app names them. */
const subscription =
  <Name extends keyof IdentityProviderEvents, Fields>(
    event: Name,
    read: (event: IdentityProviderEvents[Name]) => Fields,
  ) =>
  (listener: (fields: Fields) => void) =>
    sdk.addListener(event, (fields) => listener(read(fields)));

export const onSignInSuccess = subscription('signInSuccess', ({ access_token, resolve_type }) => ({
  accessToken: access_token,
  resolveType: resolve_type,
}));
/** @offered Every event of the SDK is here. */
export const onSignOutSuccess = subscription('signOutSuccess', ({ resolve_type }) => ({
  resolveType: resolve_type,
}));
/** @offered The SDK’s sign-in through the browser, which no screen starts. */
export const onError = subscription('onError', ({ error_code, error_message }) => ({
  code: error_code,
  message: error_message,
}));
/** @offered The SDK’s sign-in through the browser, which no screen starts. */
export const onCancelled = subscription('onCancelled', ({ resolve_type }) => ({ resolveType: resolve_type }));
