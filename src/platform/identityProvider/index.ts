/*
 * Chooses the identity provider's SDK as the module loads: the native one if it is registered,
 * else the HTTP client under the same contract. Callers needn't know which of them they got.
 */
import { asynchronous } from '../native/asynchronous';
import { emitter } from '../native/emitter';
import { nativeModule } from '../native/nativeModule';
import { httpClient } from './httpClient';

export interface IdentityProviderConfig {
  /**
   * The HTTP client appends "/v1/token" or "/v1/revoke", so it has no slash at its end.
   */
  issuer: string;
  clientId: string;
  /**
   * The HTTP client reads neither this nor the fields below, except `scopes`.
   */
  redirectUri: string;
  endSessionRedirectUri: string;
  discoveryUri: string;
  scopes: string[];
  requireHardwareBackedKeyStore: boolean;
}

export interface IdentityProviderEvents {
  signInSuccess: { access_token: string; resolve_type: string };
  signOutSuccess: { resolve_type: string };
  onError: { error_code: string; error_message: string };
  /**
   * The HTTP client never sends it, having no sign-in page to cancel.
   */
  onCancelled: { resolve_type: string };
}

/**
 * The identity provider's SDK. A failure carries a `code`: "-1000" says that the credentials are wrong, "-500" that
 * nobody is signed in, "-600" that the provider refuses the refresh token.
 */
export interface IdentityProviderSdk {
  createConfig(config: IdentityProviderConfig): Promise<boolean>;
  signIn(credentials: { username: string; password: string }): Promise<{ resolve_type: string }>;
  signInWithBrowser(): Promise<{ resolve_type: string }>;
  signOut(): Promise<{ resolve_type: string }>;
  isAuthenticated(): Promise<{ authenticated: boolean }>;
  getAccessToken(): Promise<{ access_token: string }>;
  getIdToken(): Promise<{ id_token: string }>;
  refreshTokens(): Promise<{ access_token: string; id_token: string; refresh_token: string }>;
  revokeAccessToken(): Promise<boolean>;
  revokeIdToken(): Promise<boolean>;
  revokeRefreshToken(): Promise<boolean>;
  clearTokens(): Promise<boolean>;
  addListener<Name extends keyof IdentityProviderEvents>(
    event: Name,
    listener: (event: IdentityProviderEvents[Name]) => void,
  ): { remove(): void };
}

const { methods, addListener } = httpClient(emitter);

/**
 * Some of the client's methods return plain values where the contract has promises, hence
 * `asynchronous`. `addListener` stays outside it, as its callers need the subscription at once.
 */
export const identityProviderSdk: IdentityProviderSdk = nativeModule<IdentityProviderSdk>(
  'RNIdentityProvider',
) ?? { ...asynchronous(methods), addListener };
