import type { Context } from './context.ts';
import type { Install } from './installs.ts';
import { refusal, restricted, unauthorized } from './refusals.ts';
import { lineCaseOf } from './testValues.ts';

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

function installOf(context: Context, realm: 'appInstall' | 'user'): Install {
  const [scheme, token] = context.authorization?.split(' ') ?? [];
  if (scheme !== 'Bearer' || !token) throw unauthorized();
  const install = context.installs.fromAccessToken(token, realm);
  const lineCase = lineCaseOf(install.lineNumber);
  if (lineCase === 'restricted' || install.isDeleted || install.account?.isDeleted) throw restricted();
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
