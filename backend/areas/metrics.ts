/*
 * Keeps one client id for each install, the latest replacing the one before. A blank id raises an
 * error, whereas a line whose changes are refused gets success false; in both cases the stored id
 * stays as it was.
 */
import { requireInstall } from '../core/access.ts';
import type { Resolvers } from '../core/context.ts';
import { badInput } from '../core/refusals.ts';
import { lineCaseOf } from '../core/testValues.ts';

/** The metrics client of each install. */
const makeClientIds = () => new Map<string, string>();

export const metrics: Resolvers = {
  Mutation: {
    updateSdkServerClientId(_, { input }: { input: { sdkServerClientId: string } }, context) {
      const install = requireInstall(context);
      if (!input.sdkServerClientId.trim()) throw badInput('The client id is empty.');
      if (lineCaseOf(install.lineNumber) === 'changesRefused') return { success: false };
      context.stateOf(makeClientIds).set(install.id, input.sdkServerClientId);
      return { success: true };
    },
  },
};
