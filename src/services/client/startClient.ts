import { ApolloClient } from '@apollo/client';
import { appState } from '@/platform/appState';
import { network } from '@/platform/network';
import { storePromise } from '../appStore';
import { provideClient } from './client';
import { gatewayLink } from './gatewayLink';
import { authLink } from './links/authLink';
import { PersistedCache } from './PersistedCache';

/**
 * A sign-out empties the cache first and ends the registration last; what is answered in between has to go, too.
 */
async function forgetLateAnswers(client: ApolloClient): Promise<void> {
  const store = await storePromise;
  const isRegistered = () => store.getState().registration.registered;
  let signingOut = false;
  client.onClearStore(async () => {
    signingOut = isRegistered();
  });
  store.subscribe(() => {
    if (!signingOut || isRegistered()) return;
    signingOut = false;
    client.clearStore();
  });
}

/** What a screen couldn't load is asked for again when the network returns, or the user to the app. */
function retryFailedQueries(client: ApolloClient): void {
  const retry = () =>
    client.refetchQueries({
      include: 'active',
      onQueryUpdated: (query) => query.getCurrentResult().error !== undefined,
    });
  network.addListener(({ isInternetReachable }) => isInternetReachable && retry());
  appState.addListener((state) => state === 'active' && retry());
}

async function makeClient(): Promise<ApolloClient> {
  const cache = new PersistedCache();
  await cache.restoreStored();
  const client = new ApolloClient({ cache, link: gatewayLink(authLink) });
  forgetLateAnswers(client);
  retryFailedQueries(client);
  return client;
}

let starting: Promise<void> | undefined;

/** Builds the main client, once. After a failure, which the caller shows, the next call tries again. */
export function startClient(): Promise<void> {
  starting ??= makeClient()
    .then(provideClient)
    .catch((error) => {
      starting = undefined;
      throw error;
    });
  return starting;
}
