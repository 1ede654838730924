import { ApolloLink } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { RetryLink } from '@apollo/client/link/retry';
import { errorLink } from './links/errorLink';
import { gaplessLink } from './links/gaplessLink';
import { tooSlow } from './links/gatewayFetch';
import { httpLink } from './links/httpLink';
import { localeLink } from './links/localeLink';
import { retryableErrorLink } from './links/retryableErrorLink';

const isTimeout = (error: unknown) => ServerError.is(error) && error.statusCode === 504;

/** What every request to the gateway goes through; `authorization` says in whose name it is sent. */
export const gatewayLink = (...authorization: ApolloLink[]): ApolloLink =>
  ApolloLink.from([
    new RetryLink({
      // A gateway that times out takes half a minute to say so: it gets one more try. One that is away for a second,
      // as when it is deployed anew, gets four, and so does a lost connection.
      attempts: (tries, operation, error) =>
        tries < (isTimeout(error) ? 2 : 5) && error !== tooSlow && !operation.getContext().isSentOnce,
    }),
    ...authorization,
    localeLink,
    errorLink,
    retryableErrorLink,
    gaplessLink,
    httpLink,
  ]);
