import { ApolloLink } from '@apollo/client';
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
      attempts: { retryIf: (error, operation) => error !== tooSlow && !operation.getContext().isSentOnce },
    }),
    ...authorization,
    localeLink,
    errorLink,
    retryableErrorLink,
    gaplessLink,
    httpLink,
  ]);
