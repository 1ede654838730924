import { type ApolloClient, ApolloLink } from '@apollo/client';
import { defer, mergeMap, type Observable, of, throwError } from 'rxjs';
import { storePromise } from '../appStore';

let installId: string | undefined;
let endedRegistrations = 0;

/**
 * Empties the cache at the moment at which a registration ends, or another one takes its place. `cachedFor` is the
 * install whose answers it holds already.
 */
export async function forgetAnswersWithRegistration(client: ApolloClient, cachedFor?: string): Promise<void> {
  installId = cachedFor;
  const store = await storePromise;
  const follow = () => {
    const { registration } = store.getState();
    const earlier = installId;
    installId = registration.registered ? registration.appInstall.id : undefined;
    if (earlier === undefined || earlier === installId) return;
    endedRegistrations += 1;
    // Open screens ask anew, and so let go of what they show.
    void client.cache.reset();
  };
  follow();
  store.subscribe(follow);
}

/**
 * A query that is answered after the end of its registration is asked again, in the name of whoever is there now:
 * its answer would be cached for them, and the client may have joined their own request to it. Anything else fails,
 * so that what it was sent for doesn't go on with the next user.
 */
export const ownAnswersLink = new ApolloLink((operation, forward) => {
  const ask = (): Observable<ApolloLink.Result> =>
    defer(() => {
      const ended = endedRegistrations;
      return forward(operation).pipe(
        mergeMap((result) => {
          const isOutdated = ended !== endedRegistrations && operation.getContext().sentUnder?.accessToken;
          // The refusal that has ended the registration still reaches its caller.
          const isRefusal = installId === undefined && 'errors' in result && result.errors?.length;
          if (!isOutdated || isRefusal) return of(result);
          if (operation.operationType !== 'query')
            return throwError(() => new Error('Registration has ended'));
          operation.setContext({ sentUnder: undefined });
          return ask();
        }),
      );
    });
  return ask();
});
