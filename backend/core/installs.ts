import { randomInt } from 'node:crypto';
import { earlierInstall } from '../seed.ts';
import type { Account, Accounts } from './accounts.ts';
import { unauthorized } from './refusals.ts';
import { lineCaseOf } from './testValues.ts';
import { goodClaims, isExpired, type Tokens } from './tokens.ts';

export interface Install {
  id: string;
  brandingKey: string;
  lineNumber: string | null;
  modelName: string | null;
  account: Account | null;
  signedOut: boolean;
  isDeleted?: boolean;
}

type Realm = 'appInstall' | 'user';
type StoredInstall = Pick<Install, 'id' | 'brandingKey' | 'lineNumber' | 'modelName'>;

interface Claims {
  realm: Realm;
  kind: 'access' | 'refresh';
  exp: number;
  install: StoredInstall;
  account?: Omit<Account, 'password'>;
}

const minutes = 60;
const days = 24 * 60 * minutes;
const shortLifetime = 5;
/** The app asks for its features, and so for new passes, at each start, and when the user comes back after an hour. */
const passLifetime = 12 * 60 * minutes;
const { refreshToken: earlierRefreshToken, ...earlier } = earlierInstall;

/** Deleted, or its account is. */
export const isGone = ({ isDeleted, account }: Install): boolean => Boolean(isDeleted || account?.isDeleted);

export type Installs = ReturnType<typeof makeInstalls>;

/**
 * The registered installs and their tokens. A token carries what it stands for, so that a phone stays
 * registered when these servers start anew with an empty memory.
 */
export function makeInstalls(tokens: Tokens, accounts: Accounts) {
  const all = new Map<string, Install>();
  let isEarlierInstallTaken = false;

  function add(install: StoredInstall, account: Account | null = null): Install {
    const added = { ...install, account, signedOut: false };
    all.set(added.id, added);
    return added;
  }

  function installOf({ install: stored, account: storedAccount }: Claims): Install {
    const install = all.get(stored.id) ?? add(stored);
    if (storedAccount && !install.account) {
      install.account = accounts.recall(storedAccount);
    }
    return install;
  }

  function issue(install: Install, realm: Realm) {
    const { id, brandingKey, lineNumber, modelName } = install;
    const { password: _, ...account } = install.account ?? { password: null };
    const claims = {
      realm,
      install: { id, brandingKey, lineNumber, modelName },
      ...(install.account && { account }),
    };
    const lineCase = lineCaseOf(lineNumber);
    const isShort = lineCase === 'shortTokens' || lineCase === 'refreshRefused';
    return {
      accessToken: tokens.sign({ ...claims, kind: 'access' }, isShort ? shortLifetime : 15 * minutes),
      refreshToken: tokens.sign({ ...claims, kind: 'refresh' }, 30 * days),
    };
  }

  function read(
    token: string,
    realm: Realm | null,
    kind: Claims['kind'],
  ): { install: Install; claims: Claims } {
    const claims = tokens.read(token) as Claims | null;
    const fits = claims && claims.kind === kind && (realm ? claims.realm === realm : claims.install);
    if (!fits || isExpired(claims)) throw unauthorized();
    const install = installOf(claims);
    if (install.signedOut) throw unauthorized();
    return { install, claims };
  }

  return {
    issue,
    register: (install: Omit<StoredInstall, 'id'>, account?: Account) =>
      add({ id: String(randomInt(100_000_000, 2 ** 31)), ...install }, account ?? null),
    /** The install that an access token of this realm stands for. */
    fromAccessToken: (token: string, realm: Realm) => read(token, realm, 'access').install,
    /** Opens the install's own pages and nothing else. It stands in addresses, so it tells no more than the id. */
    issuePass: ({ id }: Install) => tokens.sign({ realm: 'page', id }, passLifetime),
    fromPass(pass: string): Install | null {
      const claims = goodClaims<{ realm: string; id: string }>(tokens, 'page', pass);
      const install = claims && all.get(claims.id);
      return install && !install.signedOut && !isGone(install) ? install : null;
    },
    /** A new pair for a refresh token. */
    refresh(refreshToken: string) {
      if (refreshToken === earlierRefreshToken && !isEarlierInstallTaken) {
        isEarlierInstallTaken = true;
        return issue(add(earlier), 'appInstall');
      }
      const { install, claims } = read(refreshToken, null, 'refresh');
      if (lineCaseOf(install.lineNumber) === 'refreshRefused') throw unauthorized();
      const next = issue(install, claims.realm);
      tokens.renew(refreshToken, next.refreshToken);
      return next;
    },
  };
}
