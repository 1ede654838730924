import type { Account } from '../core/accounts.ts';
import type { Context } from '../core/context.ts';
import { refusal, unauthorized } from '../core/refusals.ts';
import { isExpired } from '../core/tokens.ts';

/** Whom an access token of the identity provider stands for. */
export function ownerOfToken({ tokens, accounts }: Context, token: string): Account {
  const claims = tokens.read(token) as { realm?: string; sub: string; exp: number } | null;
  const account = claims?.realm === 'identityProvider' && !isExpired(claims) && accounts.find(claims.sub);
  if (!account) throw unauthorized();
  return account;
}

const makeFailedOnce = () => new Set<string>();

export function requireOwner(context: Context): Account {
  const [scheme, token] = context.authorization?.split(' ') ?? [];
  if (scheme !== 'Bearer' || !token) throw unauthorized();
  const account = ownerOfToken(context, token);
  const failedOnce = context.stateOf(makeFailedOnce);
  const attempt = `${account.userName} ${context.operation}`;
  if (account.email.startsWith('outage') && !failedOnce.has(attempt)) {
    failedOnce.add(attempt);
    throw refusal('busy', 'The inventory is not available, please try again.');
  }
  return account;
}
