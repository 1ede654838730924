import { ApolloClient, ApolloLink } from '@apollo/client';
import { storageKeys } from '@/config/storageKeys';
import { appState } from '@/platform/appState';
import { network } from '@/platform/network';
import { ignore } from '../helpers/ignore';
import { begunEnding } from '../registration/ending';
import { getValue } from '../storage/storedValues';
import { provideClient } from './client';
import { gatewayLink } from './gatewayLink';
import { authLink } from './links/authLink';
import { forgetAnswersWithRegistration, ownAnswersLink } from './ownAnswers';
import { PersistedCache } from './PersistedCache';

/** What a screen couldn't load is asked for again when the network returns, or the user to the app. */
export function retryFailedQueries(client: ApolloClient): void {
  const retryIf = (isWorthIt: boolean): void => {
    if (!isWorthIt) return;
    // A screen shows its own query's failure.
    void client
      .refetchQueries({
        include: 'active',
        onQueryUpdated: (query) => query.getCurrentResult().error !== undefined,
      })
      .catch(ignore);
  };
  network.addListener(({ isInternetReachable }) => retryIf(isInternetReachable));
  appState.addListener((state) => retryIf(state === 'active'));
}

/** Whose the stored answers are: nobody's, once the end of that registration has begun. */
async function storedInstallId(): Promise<string | undefined> {
  const [ending, id] = await Promise.all([begunEnding.read(), getValue(storageKeys.appInstallId)]);
  return (!ending && id) || undefined;
}

async function makeClient(): Promise<ApolloClient> {
  const cache = new PersistedCache();
  const installId = await storedInstallId().catch(ignore);
  await (installId ? cache.restoreStored() : cache.reset());
  const client = new ApolloClient({ cache, link: ApolloLink.from([ownAnswersLink, gatewayLink(authLink)]) });
  void forgetAnswersWithRegistration(client, installId);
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
