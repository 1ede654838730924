import type { Account } from './accounts.ts';
import type { Context } from './context.ts';
import { type Install, isGone } from './installs.ts';
import { refusal, restricted, unauthorized } from './refusals.ts';
import { lineCaseOf } from './testValues.ts';
import { goodClaims } from './tokens.ts';

/** The first request for each operation of an install: it is refused, its repetition isn't. */
const refusedOnce = new WeakMap<Install, Map<string, Context>>();

function refuseFirstTry(install: Install, context: Context): void {
  const requests = refusedOnce.get(install) ?? new Map<string, Context>();
  refusedOnce.set(install, requests);
  const first = requests.get(context.operation);
  if (first && first !== context) return;
  requests.set(context.operation, context);
  throw refusal('busy', 'The service is busy, please try again.', { retry: true });
}

/** The token of the request's authorization, which must be of this scheme. */
export function requireToken({ authorization }: Context, scheme = 'Bearer'): string {
  const [given, token] = authorization?.split(' ') ?? [];
  if (given !== scheme || !token) throw unauthorized();
  return token;
}

/** Whom an access token of the identity provider stands for. */
export function ownerOfToken({ tokens, accounts }: Context, token: string): Account {
  const claims = goodClaims<{ realm: string; sub: string; uid: string }>(tokens, 'identityProvider', token);
  const account = claims && accounts.find(claims.sub);
  // The address may have a new owner.
  if (account?.id !== claims?.uid || !account) throw unauthorized();
  return account;
}

function installOf(context: Context, realm: 'appInstall' | 'user'): Install {
  const install = context.installs.fromAccessToken(requireToken(context), realm);
  const lineCase = lineCaseOf(install.lineNumber);
  if (lineCase === 'restricted' || isGone(install)) throw restricted();
  if (lineCase === 'retry') refuseFirstTry(install, context);
  return install;
}

export const requireInstall = (context: Context) => installOf(context, 'appInstall');

/** The install when the request names one. A token that is no longer good is refused all the same. */
export const optionalInstall = (context: Context) => (context.authorization ? requireInstall(context) : null);

/** For what an install may do with or without a signed-in user. */
export function requireInstallOrUser(context: Context): Install {
  const claims = context.tokens.read(context.authorization?.split(' ')[1] ?? '') as { realm?: string } | null;
  return installOf(context, claims?.realm === 'user' ? 'user' : 'appInstall');
}

export function requireAccount(context: Context) {
  const { account } = installOf(context, 'user');
  if (!account) throw unauthorized();
  return account;
}
