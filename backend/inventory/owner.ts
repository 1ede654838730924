/*
 * Turns the access token of a request into its account, which the inventory's resolvers and REST
 * routes need before they touch any data. For accounts whose email starts with `outage`, the first
 * try of an operation fails as busy and the second passes, so that a client's retry can be
 * exercised.
 */
import { ownerOfToken, requireToken } from '../core/access.ts';
import type { Account } from '../core/accounts.ts';
import type { Context } from '../core/context.ts';
import { refusal } from '../core/refusals.ts';

const makeFailedOnce = () => new Set<string>();

export function requireOwner(context: Context): Account {
  const account = ownerOfToken(context, requireToken(context));
  const failedOnce = context.stateOf(makeFailedOnce);
  // The operation is part of the key, so each operation of such an account fails once by itself.
  const attempt = `${account.userName} ${context.operation}`;
  if (account.email.startsWith('outage') && !failedOnce.has(attempt)) {
    failedOnce.add(attempt);
    throw refusal('busy', 'The inventory is not available, please try again.');
  }
  return account;
}
