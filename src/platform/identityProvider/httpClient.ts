/*
 * Signs a user in with a password over the provider's HTTP addresses and keeps the tokens in the
 * secure key-value storage. `createConfig` has to come before any request, as `post` refuses
 * without it. Signing in and refreshing both go through `requestTokens`, which stores the tokens
 * before returning them; the getters read that store and never ask the provider. Signing in,
 * signing out and the failures made by `failure` are also told as events, on signals that the
 * caller supplies.
 */
import type { Signal } from '../native/emitter';
import { RNSecureKeyValueStorage } from '../secureKeyValueStorage';
import type { IdentityProviderConfig, IdentityProviderEvents, IdentityProviderSdk } from '.';

interface Tokens {
  access_token: string;
  id_token: string;
  refresh_token: string;
}

/**
 * Under another key, tokens stored before would no longer be found, and their users would count as
 * signed out.
 */
const tokensKey = 'identity_provider_tokens';

async function storedTokens(): Promise<Tokens | undefined> {
  const text = await RNSecureKeyValueStorage.getString(tokensKey, 'default');
  return text ? (JSON.parse(text) as Tokens) : undefined;
}

/**
 * Forgets the tokens on the phone; the provider isn't told.
 */
const clearTokens = async () => {
  await RNSecureKeyValueStorage.removeObject(tokensKey, 'default');
  return true;
};

/** A client of the provider's own addresses, where its SDK isn't registered. It signs in with a password only. */
export function httpClient(signal: <Value>() => Signal<Value>) {
  const events: { [Name in keyof IdentityProviderEvents]: Signal<IdentityProviderEvents[Name]> } = {
    signInSuccess: signal(),
    signOutSuccess: signal(),
    onError: signal(),
    onCancelled: signal(),
  };
  // Lives in memory, unlike the tokens, so it has to be set again after each start.
  let config: IdentityProviderConfig | undefined;

  // Tells the listeners first, then returns the error with the same code. Throwing it is left to
  // the caller.
  function failure(code: string, message: string): Error {
    events.onError.emit({ error_code: code, error_message: message });
    return Object.assign(new Error(message), { code });
  }

  async function post(path: string, form: Record<string, string>): Promise<Response> {
    if (!config) throw failure('-100', 'The identity provider is not configured');
    // The values get escaped, so a password "a&b" stays one field: `password=a%26b`.
    const body = new URLSearchParams({ ...form, client_id: config.clientId });
    // Some phones never give up on a dead connection, and all who need a token wait for the same refresh.
    const limit = new AbortController();
    const timer = setTimeout(() => limit.abort(), 60_000);
    return fetch(`${config.issuer}/v1/${path}`, {
      signal: limit.signal,
      method: 'POST',
      headers: { 'content-type': 'application/x-www-form-urlencoded' },
      body: body.toString(),
    }).finally(() => clearTimeout(timer));
  }

  // The provider says "invalid_grant" both for a wrong password and for a refresh token it
  // refuses. The caller therefore names the code that it means: "-1000" when signing in, "-600"
  // when refreshing. Other refusals become "-1".
  async function requestTokens(form: Record<string, string>, refusalCode: string): Promise<Tokens> {
    const response = await post('token', { ...form, scope: config?.scopes.join(' ') ?? '' });
    const answer = (await response.json()) as Tokens & { error?: string; error_description?: string };
    if (!response.ok || !answer.access_token) {
      const code = answer.error === 'invalid_grant' ? refusalCode : '-1';
      throw failure(code, answer.error_description ?? `The provider answered ${response.status}`);
    }
    const { access_token, id_token } = answer;
    // A provider that keeps its refresh token needn't repeat it.
    const refresh_token = answer.refresh_token || form.refresh_token;
    // Refreshing with "r1" keeps "r1" if the answer has no refresh token. After a password sign-in
    // there may be none at all.
    const tokens = { access_token, id_token, refresh_token } as Tokens;
    // Comes before the return because a provider may replace the refresh token at each use, and
    // the old one is then worthless.
    await RNSecureKeyValueStorage.setString(tokensKey, JSON.stringify(tokens), 'default');
    return tokens;
  }

  // Reports a missing sign-in as an error and an event, whereas `isAuthenticated` looks at the
  // store quietly.
  async function currentTokens(): Promise<Tokens> {
    const tokens = await storedTokens();
    if (!tokens) throw failure('-500', 'Nobody is signed in');
    return tokens;
  }

  // Has to run before `clearTokens` or `signOut`: with no token stored it answers true without a
  // request. The stored copy stays.
  const revoke = (name: keyof Tokens) => async () => {
    const token = (await storedTokens())?.[name];
    return token ? (await post('revoke', { token })).ok : true;
  };

  const methods = {
    createConfig(next: IdentityProviderConfig) {
      config = next;
      return true;
    },
    async signIn({ username, password }: { username: string; password: string }) {
      const { access_token } = await requestTokens({ grant_type: 'password', username, password }, '-1000');
      const answer = { resolve_type: 'authorized' };
      // The token goes to the listeners alone; the returned answer has just the `resolve_type`.
      events.signInSuccess.emit({ ...answer, access_token });
      return answer;
    },
    signInWithBrowser(): { resolve_type: string } {
      throw failure('-200', 'The provider has no sign-in page');
    },
    async signOut() {
      await clearTokens();
      const answer = { resolve_type: 'signed_out' };
      events.signOutSuccess.emit(answer);
      return answer;
    },
    // True as long as tokens are stored, even if they have expired.
    isAuthenticated: async () => ({ authenticated: (await storedTokens()) !== undefined }),
    getAccessToken: async () => ({ access_token: (await currentTokens()).access_token }),
    getIdToken: async () => ({ id_token: (await currentTokens()).id_token }),
    async refreshTokens() {
      const { refresh_token } = await currentTokens();
      return requestTokens({ grant_type: 'refresh_token', refresh_token }, '-600');
    },
    revokeAccessToken: revoke('access_token'),
    revokeIdToken: revoke('id_token'),
    revokeRefreshToken: revoke('refresh_token'),
    clearTokens,
  };
  const addListener: IdentityProviderSdk['addListener'] = (event, listener) => ({
    remove: events[event].listen(listener),
  });
  return { methods, addListener };
}
