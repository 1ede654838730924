import type { AppStore } from '../appStore';
import type { RegistrationState } from '../registration/registrationState';
import {
  countTokenWrites,
  getSecureToken,
  setSecureToken,
  type TokenKey,
} from '../registration/secureTokens';
import type { TokenRealm } from './tokenRealm';

type Kind = 'access' | 'refresh';

const keys: Record<'appInstall' | 'user', Record<Kind, TokenKey>> = {
  appInstall: { access: 'APP_ACCESS_TOKEN', refresh: 'APP_REFRESH_TOKEN' },
  user: { access: 'USER_ACCESS_TOKEN', refresh: 'USER_REFRESH_TOKEN' },
};

const keysOf = (realm: TokenRealm = 'user') => keys[realm === 'none' ? 'appInstall' : realm];

/** The stored token of a realm, if the registration has one. */
export async function getAccessToken(
  registration: RegistrationState | undefined,
  realm?: TokenRealm,
  kind: Kind = 'access',
): Promise<string | undefined> {
  if (!registration?.registered || realm === 'none') return undefined;
  if (realm !== 'appInstall' && registration.level !== 'user') return undefined;
  return (await getSecureToken(keysOf(realm)[kind])) ?? undefined;
}

const renewals = new Map<TokenKey, number>();

/**
 * Changes at the moment at which a registration, a sign-in or a sign-out replaces the tokens of a realm, and
 * stays when they are only renewed. What the gateway says about an earlier generation isn't about this one.
 */
export function tokenGeneration(realm?: TokenRealm): number {
  const { refresh } = keysOf(realm);
  return countTokenWrites(refresh) - (renewals.get(refresh) ?? 0);
}

/** Both tokens of a realm, as they stand at the moment at which this resolves. */
export async function readTokens(store: AppStore, realm: TokenRealm) {
  const { refresh } = keysOf(realm);
  for (;;) {
    const written = countTokenWrites(refresh);
    const { registration } = store.getState();
    const [accessToken, refreshToken] = await Promise.all([
      getAccessToken(registration, realm),
      getAccessToken(registration, realm, 'refresh'),
    ]);
    if (countTokenWrites(refresh) === written) {
      return { accessToken, refreshToken, generation: tokenGeneration(realm) };
    }
  }
}

/** The gateway no longer takes the old tokens, so a write that fails is tried again. */
export async function renewTokens(
  realm: TokenRealm,
  accessToken: string,
  refreshToken: string,
  tries = 3,
): Promise<void> {
  const { access, refresh } = keysOf(realm);
  const generation = tokenGeneration(realm);
  renewals.set(refresh, (renewals.get(refresh) ?? 0) + 1);
  try {
    await Promise.all([setSecureToken(access, accessToken), setSecureToken(refresh, refreshToken)]);
  } catch (error) {
    if (tries === 1 || tokenGeneration(realm) !== generation) throw error;
    await renewTokens(realm, accessToken, refreshToken, tries - 1);
  }
}
