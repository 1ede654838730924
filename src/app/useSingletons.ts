/*
 * Starts the store and the gateway client when the hook mounts, and takes the finished objects
 * from two shared promises instead of from the start calls. The start calls report only failures;
 * a retry repeats them without subscribing to the promises again.
 */
import type { ApolloClient } from '@apollo/client';
import { useCallback, useEffect, useState } from 'react';
import { type AppStore, storePromise } from '@/services/appStore';
import { clientPromise } from '@/services/client/client';
import { startClient } from '@/services/client/startClient';
import { startStore } from './store/store';

interface Singletons {
  store?: AppStore;
  client?: ApolloClient;
  hasFailed: boolean;
  retry: () => void;
}

/** The store and the gateway client, once both are there. What couldn't be built can be built again. */
export function useSingletons(): Singletons {
  const [store, setStore] = useState<AppStore>();
  const [client, setClient] = useState<ApolloClient>();
  const [hasFailed, setHasFailed] = useState(false);

  const start = useCallback(() => {
    setHasFailed(false);
    const report = (what: string) => (error: unknown) => {
      console.error(`${what} error ${String(error)}`);
      setHasFailed(true);
    };
    startStore().catch(report('store promise'));
    startClient().catch(report('GraphQL client'));
  }, []);

  // `start` keeps its identity because its dependency list is empty, so rendering again neither
  // subscribes twice nor starts anything anew.
  useEffect(() => {
    void storePromise.then(setStore);
    void clientPromise.then(setClient);
    start();
  }, [start]);

  return { store, client, hasFailed, retry: start };
}
