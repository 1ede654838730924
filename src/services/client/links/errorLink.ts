/*
 * Handles GraphQL errors in an answer and lets other failures pass. A restricted error ends the
 * registration and the answer still goes on to the caller, while an unauthorized one is replaced
 * by the outcome of a second send.
 */
import { type ApolloLink, CombinedGraphQLErrors } from '@apollo/client';
import { ErrorLink } from '@apollo/client/link/error';
import type { GraphQLFormattedError } from 'graphql';
import { from, mergeMap } from 'rxjs';
import { ignore } from '../../helpers/ignore';
import { getRefreshedCredentials } from '../refreshCredentials';
import { unregisterSentUnder } from '../unregister';

export const isUnauthorized = ({ extensions }: GraphQLFormattedError) =>
  extensions?.code === 'unauthorized' ||
  (extensions?.exception as { statusCode?: unknown } | undefined)?.statusCode === 401;

const sendWithNewToken = (operation: ApolloLink.Operation, forward: ApolloLink.ForwardFunction) =>
  from(getRefreshedCredentials(operation.getContext())).pipe(
    mergeMap((accessToken) => {
      // Links before this one, such as authLink, don't run again on forward, so the new token has
      // to be set here. On null the operation goes out with its old headers.
      if (accessToken) {
        operation.setContext(({ headers }) => ({
          headers: { ...headers, authorization: `Bearer ${accessToken}` },
        }));
      }
      return forward(operation);
    }),
  );

/** Ends the registration that the gateway no longer allows, and renews tokens that have expired. */
export const errorLink = new ErrorLink(({ error, operation, forward }) => {
  if (!CombinedGraphQLErrors.is(error)) return;
  for (const one of error.errors) {
    if (one.extensions?.code === 'restricted') {
      const { realm, sentUnder } = operation.getContext();
      unregisterSentUnder(realm, sentUnder).catch(ignore);
    } else if (isUnauthorized(one)) {
      // Returning ends the loop, so several unauthorized errors in one answer cause one resend.
      return sendWithNewToken(operation, forward);
    }
  }
});
