import { ApolloLink } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { RetryLink } from '@apollo/client/link/retry';
import { errorLink } from './links/errorLink';
import { gaplessLink } from './links/gaplessLink';
import { tooSlow } from './links/gatewayFetch';
import { httpLink } from './links/httpLink';
import { localeLink } from './links/localeLink';
import { retryableErrorLink } from './links/retryableErrorLink';

/** What every request to the gateway goes through; `authorization` says in whose name it is sent. */
export const gatewayLink = (...authorization: ApolloLink[]): ApolloLink =>
  ApolloLink.from([
    new RetryLink({
      // A server that fails may take half a minute to say so: it gets one more try, a lost connection four.
      attempts: (tries, operation, error) =>
        tries < (ServerError.is(error) ? 2 : 5) && error !== tooSlow && !operation.getContext().isSentOnce,
    }),
    ...authorization,
    localeLink,
    errorLink,
    retryableErrorLink,
    gaplessLink,
    httpLink,
  ]);
