/*
 * Tells an app whether its version must or should be updated, with null for neither. No install is
 * required, but the test value of its phone number can bring about either answer.
 */
import { optionalInstall } from '../core/access.ts';
import type { Context, Resolvers } from '../core/context.ts';
import { lineCaseOf } from '../core/testValues.ts';

const supportedFrom = '5.0.0';
const newest = '6.0.0';

/**
 * Digits compare as numbers, so '5.10.0' is newer than '5.9.0'.
 */
const isOlder = (version: string, than: string) =>
  version.localeCompare(than, 'en', { numeric: true, sensitivity: 'base' }) < 0;

function upgradeTypeFor(version: string, context: Context) {
  const lineCase = lineCaseOf(optionalInstall(context)?.lineNumber);
  // The stricter test comes first, as '4.9.0' is older than both bounds and has to end up
  // restricted.
  if (lineCase === 'updateRequired' || isOlder(version, supportedFrom)) return 'restricted';
  if (lineCase === 'updateRecommended' || isOlder(version, newest)) return 'recommended';
  return null;
}

const messages = {
  restricted: 'This version is no longer supported. Please install the newest one to go on.',
  recommended: 'A newer version with improvements and fixes is ready for you.',
};

export const updates: Resolvers = {
  Query: {
    minimumVersion(_, { input }: { input: { appVersion: string } }, context) {
      const upgradeType = upgradeTypeFor(input.appVersion, context);
      return upgradeType && { id: `${upgradeType}-${newest}`, message: messages[upgradeType], upgradeType };
    },
  },
};
