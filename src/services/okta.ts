import {
  OKTA_CLIENT_ID,
  OKTA_DISCOVERY_URI,
  OKTA_END_SESSION_REDIRECT_URI,
  OKTA_REDIRECT_URI,
} from '@/config/environment';
import { type IdentityProviderEvents, identityProviderSdk as sdk } from '@/platform/identityProvider';

/** Stands before every user name unless the carrier has a prefix of its own. */
export const DEFAULT_PREFIX = 'QB__';

/** The provider doesn't know this user name and password. */
export const oktaAuthFailedCode = '-1000';

export const oktaConfig = {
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
  sdk.createConfig(oktaConfig).catch(() => undefined);
}

/** Fails with the provider's error; `onSignInSuccess` brings the access token. */
export async function signIn({
  username,
  password,
  prefix = DEFAULT_PREFIX,
}: {
  username: string;
  password: string;
  prefix?: string;
}): Promise<void> {
  await sdk.signIn({ username: `${prefix}${username}`, password });
}

export const browserSignIn = () => sdk.signInWithBrowser();
export const signOut = () => sdk.signOut();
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
  refresh?.then(() => sdk.clearTokens()).catch(() => undefined);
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
export const onSignOutSuccess = subscription('signOutSuccess', ({ resolve_type }) => ({
  resolveType: resolve_type,
}));
export const onError = subscription('onError', ({ error_code, error_message }) => ({
  code: error_code,
  message: error_message,
}));
export const onCancelled = subscription('onCancelled', ({ resolve_type }) => ({ resolveType: resolve_type }));
