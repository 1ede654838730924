import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { analytics } from '../analytics/analytics';
import { storePromise } from '../appStore';
import { REFRESH_TOKEN } from './client.graphql';
import { authLink } from './links/authLink';
import { httpLink } from './links/httpLink';
import { readTokens, renewTokens, tokenGeneration } from './realmTokens';
import type { SentUnder, TokenRealm } from './tokenRealm';
import { unregisterSentUnder } from './unregister';

const refreshClient = new ApolloClient({
  cache: new InMemoryCache(),
  link: ApolloLink.from([authLink, httpLink]),
});

const isRefused = (error: CombinedGraphQLErrors) =>
  error.errors.some(
    ({ extensions }) => extensions?.code === 'restricted' || extensions?.code === 'unauthorized',
  );

async function requestTokens(realm: TokenRealm, refreshToken: string, generation: number) {
  const { data, error } = await refreshClient.mutate({
    mutation: REFRESH_TOKEN,
    variables: { input: { refreshToken } },
    context: { realm: 'none' },
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  });
  if (CombinedGraphQLErrors.is(error)) {
    if (isRefused(error)) unregisterSentUnder(realm, { generation }).catch(() => undefined);
  } else if (error) {
    throw error;
  }

  const { accessToken, refreshToken: next } = data?.refreshToken?.tokenResponse ?? {};
  if (typeof accessToken !== 'string' || typeof next !== 'string') return null;
  // A sign-out or a new registration came in between; its tokens are the ones to keep.
  if (tokenGeneration(realm) !== generation) return null;
  await renewTokens(realm, accessToken, next);
  analytics.updateProperties().catch((failure) => console.error('Could not update the analytics:', failure));
  return accessToken;
}

/** Renews the tokens of a realm; whoever asks while that is under way gets the same answer. */
class RefreshDeduplicator {
  private readonly requests = new Map<string, Promise<string | null>>();

  /** The new access token, or null when none can be had. Without `sentUnder`, a refresh is made in any case. */
  refreshCredentials = async (context: {
    realm?: TokenRealm;
    sentUnder?: SentUnder;
  }): Promise<string | null> => {
    const { realm = 'user', sentUnder } = context;
    const store = await storePromise;
    const { accessToken, refreshToken, generation } = await readTokens(store, realm);
    if (!refreshToken) return null;
    if (sentUnder && sentUnder.generation !== generation) return null;
    // The answer to this request came after the refresh that another one had started.
    if (sentUnder?.accessToken && accessToken && sentUnder.accessToken !== accessToken) return accessToken;

    // Nothing may wait between reading the tokens and these lines.
    const key = `${realm} ${generation}`;
    const pending = this.requests.get(key);
    if (pending) return pending;
    const request = requestTokens(realm, refreshToken, generation).finally(() => this.requests.delete(key));
    this.requests.set(key, request);
    return request;
  };
}

export const getRefreshedCredentials = new RefreshDeduplicator().refreshCredentials;
