import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { analytics } from '../analytics/analytics';
import { type AppStore, storePromise } from '../appStore';
import { ignore } from '../helpers/ignore';
import { REFRESH_TOKEN } from './client.graphql';
import { authLink } from './links/authLink';
import { httpLink } from './links/httpLink';
import { readTokens, renewTokens, tokenGeneration } from './realmTokens';
import type { SentUnder, TokenRealm } from './tokenRealm';
import { unregisterSentUnder } from './unregister';

/** Without the stage that renews tokens: a refused refresh would ask for the next one. */
const makeRefreshClient = () =>
  new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.from([authLink, httpLink]) });

let refreshClient: ApolloClient | undefined;

const isRefused = (error: CombinedGraphQLErrors) =>
  error.errors.some(
    ({ extensions }) => extensions?.code === 'restricted' || extensions?.code === 'unauthorized',
  );

async function requestTokens(
  store: AppStore,
  realm: TokenRealm,
  refreshToken: string,
  generation: number,
): Promise<string | null> {
  refreshClient ??= makeRefreshClient();
  const { data, error } = await refreshClient.mutate({
    mutation: REFRESH_TOKEN,
    variables: { input: { refreshToken } },
    context: { realm: 'none' },
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  });
  if (CombinedGraphQLErrors.is(error)) {
    if (isRefused(error)) unregisterSentUnder(realm, { generation }).catch(ignore);
  } else if (error) {
    throw error;
  }

  const { accessToken, refreshToken: next } = data?.refreshToken?.tokenResponse ?? {};
  if (typeof accessToken !== 'string' || typeof next !== 'string') return null;
  if (!(await replaceTokens(store, refreshToken, { accessToken, refreshToken: next }))) return null;
  analytics.updateProperties().catch((failure) => console.error('Could not update the analytics:', failure));
  return accessToken;
}

/**
 * Says whether a realm still has the old token: after a sign-out or a new registration there are others to keep.
 * Both realms have it after the take-over of an earlier build's registration.
 */
async function replaceTokens(
  store: AppStore,
  old: string,
  { accessToken, refreshToken }: { accessToken: string; refreshToken: string },
): Promise<boolean> {
  let isReplaced = false;
  for (const realm of ['appInstall', 'user'] as const) {
    const stored = await readTokens(store, realm);
    if (stored.refreshToken !== old || stored.generation !== tokenGeneration(realm)) continue;
    await renewTokens(realm, accessToken, refreshToken);
    isReplaced = true;
  }
  return isReplaced;
}

/** Renews the tokens of a realm; whoever asks while that is under way gets the same answer. */
class RefreshDeduplicator {
  /** By the refresh token, which is good for one refresh. */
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
    const pending = this.requests.get(refreshToken);
    if (pending !== undefined) return pending;
    const request = requestTokens(store, realm, refreshToken, generation).finally(() =>
      this.requests.delete(refreshToken),
    );
    this.requests.set(refreshToken, request);
    return request;
  };
}

export const getRefreshedCredentials = new RefreshDeduplicator().refreshCredentials;
