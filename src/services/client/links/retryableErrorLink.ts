import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { ErrorLink } from '@apollo/client/link/error';

/** Sends an operation once more when the gateway says that another try may help. */
export const retryableErrorLink = new ErrorLink(({ error, operation, forward }) => {
  if (!CombinedGraphQLErrors.is(error)) return;
  const retry = error.errors.some(
    ({ extensions }) => (extensions?.details as { retry?: unknown } | undefined)?.retry === true,
  );
  if (retry) return forward(operation);
});
