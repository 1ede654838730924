/*
 * Remembers which services and which backup limit an install has chosen, and lays them over the
 * features that the install has. The mutations store a choice under the install's id in the
 * context's state. `withChosenServices` reads it from there, and `takeServicesAlong` copies it to
 * the install that follows.
 */
import { requireInstallOrUser } from '../core/access.ts';
import type { Context, Resolvers } from '../core/context.ts';
import type { Install } from '../core/installs.ts';
import { badInput, refusal } from '../core/refusals.ts';
import { lineCaseOf } from '../core/testValues.ts';
import type { FeatureNodes } from '../featureSets.ts';

interface Choice {
  rawData?: string;
  backupLimit?: number;
}

const backupLimits = [0, 5, 50];

const makeChoices = () => new Map<string, Choice>();

/**
 * Merges the change into what is stored, so saving the services leaves the backup limit as it was.
 * It returns just the change, which is what the mutation answers with.
 */
function keep(context: Context, { id }: Install, change: Choice): Choice {
  const choices = context.stateOf(makeChoices);
  choices.set(id, { ...choices.get(id), ...change });
  return change;
}

/** With an account, a phone gets a new install. */
export function takeServicesAlong(earlier: Install, install: Install, context: Context): void {
  // The spread makes a copy, so later choices on one install don't reach the other.
  keep(context, install, { ...context.stateOf(makeChoices).get(earlier.id) });
}

/** The features with what the install has chosen. A choice switches on no feature that the install lacks. */
export function withChosenServices(nodes: FeatureNodes, install: Install, context: Context): FeatureNodes {
  // Both are compared with undefined below, so a limit of 0 counts as a choice and replaces the
  // plan's own.
  const { rawData, backupLimit } = context.stateOf(makeChoices).get(install.id) ?? {};
  const { dynamicBundlingV1: bundling, synchronossV1: backup } = nodes;
  // Without the bundling feature the stored choices have no effect, the backup limit included.
  if (!bundling) return nodes;
  return {
    ...nodes,
    ...(rawData !== undefined && { dynamicBundlingV1: { config: { ...bundling.config, rawData } } }),
    ...(backup &&
      backupLimit !== undefined && { synchronossV1: { config: { ...backup.config, backupLimit } } }),
  };
}

export const bundles: Resolvers = {
  Mutation: {
    saveSelectedDynamicBundlingServices(_, { input: { rawData } }, context) {
      const install = requireInstallOrUser(context);
      if (lineCaseOf(install.lineNumber) === 'bundleRefused')
        throw refusal('unknown', 'The services could not be saved.');
      return keep(context, install, { rawData });
    },
    updateBackupLimit(_, { input: { backupLimit } }, context) {
      const install = requireInstallOrUser(context);
      if (!backupLimits.includes(backupLimit)) throw badInput('There is no backup plan of this size.');
      if (lineCaseOf(install.lineNumber) === 'backupLimitRefused')
        throw refusal('unknown', 'The backup limit could not be changed.');
      return keep(context, install, { backupLimit });
    },
  },
};
