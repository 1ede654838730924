import { GraphQLError } from 'graphql';

/** An answer that the app can tell apart by its `code`, or shows as it comes by its `message`. */
export const refusal = (code: string, message: string, details?: object) =>
  new GraphQLError(message, { extensions: details ? { code, details } : { code } });

export const unauthorized = () =>
  refusal('unauthorized', 'The access token is missing, expired or not valid here.');

export const restricted = () => refusal('restricted', 'This install may no longer use the service.');

export const badInput = (message: string) => refusal('unknown', message);
