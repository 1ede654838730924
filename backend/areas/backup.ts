/*
 * Gives the app a signed token, valid for five minutes, with which it signs in to the backup
 * cloud. The claims carry the account, the space it may use and the test case of its line.
 */
import { type CloudClaims, makeClouds } from '../cloud/clouds.ts';
import { requireAccount, requireInstallOrUser } from '../core/access.ts';
import type { Resolvers } from '../core/context.ts';
import { refusal } from '../core/refusals.ts';
import { hasEarlierBackup, lineCaseOf } from '../core/testValues.ts';
import { featuresOf } from './features.ts';

const fiveMinutes = 300;
const gigabyte = 1024 ** 3;

export const backup: Resolvers = {
  Mutation: {
    createSncrToken(_, __, context) {
      const account = requireAccount(context);
      const install = requireInstallOrUser(context);
      const lineCase = lineCaseOf(install.lineNumber);
      const config: { backupLimit?: number } = featuresOf(install, context).synchronossV1?.config ?? {};
      // A limit of 0 is refused like a missing one.
      if (!config.backupLimit) throw refusal('unknown', 'This plan has no backup.');
      if (lineCase === 'cloudTokenRefused') throw refusal('unknown', 'The backup can’t be reached.');
      // This comes before the token is signed, so that the first sign-in to the cloud already
      // finds the earlier backup.
      if (hasEarlierBackup(account.email)) context.stateOf(makeClouds).fillFromEarlierPhone(account.id);
      // The limit is in bytes: a plan of 5 gives 5 × 1024³ = 5368709120, and the `cloudTooSmall`
      // line gets 268435456 whatever its plan.
      const claims: CloudClaims = {
        realm: 'cloud sign-in',
        aud: new URL('cloud', context.base).href,
        sub: account.id,
        limit: (lineCase === 'cloudTooSmall' ? 0.25 : config.backupLimit) * gigabyte,
        lineCase,
      };
      return { token: context.tokens.sign(claims, fiveMinutes) };
    },
  },
};
