/*
 * Works out the features that an install gets, and answers for its experiment groups and plan
 * cards. featuresOf starts from the nodes of the install's branding and passes them through the
 * test value's changes, the tools, the support desk and the chosen services, each stage taking
 * what the one before returned. Only then does it give each node an id.
 */
import { requireInstall } from '../core/access.ts';
import type { Context, Resolvers } from '../core/context.ts';
import type { Install } from '../core/installs.ts';
import { pageOfInstall } from '../core/pagePass.ts';
import { lineCaseOf } from '../core/testValues.ts';
import { type FeatureNodes, featureSets } from '../featureSets.ts';
import { brandings } from '../seed.ts';
import { withChosenServices } from './bundles.ts';
import { withSupportCase } from './support.ts';
import { withToolsCase } from './tools.ts';

/** What a test value of the phone number changes in the feature set. */
function changesFor(install: Install): FeatureNodes {
  // A node given here takes the place of the partner's whole node, config included, and is added
  // even where the partner has none.
  switch (lineCaseOf(install.lineNumber)) {
    case 'ratingDue':
      return {
        inAppRatingV1: {
          config: { thresholds: { monthlyAppLaunchCount: '1', averageSessionInSeconds: '10' } },
        },
      };
    case 'noSharesLeft':
      return { accountSharingV1: { config: { remainingShares: 0, canInviteOthers: true } } };
    case 'sharedAccount':
      return { accountSharingV1: { config: { remainingShares: 0, canInviteOthers: false } } };
    case 'bundleControl':
      return { dynamicBundlingV1: { config: { experiment: false, rawData: '' } } };
    // These three share one node; of them only bundleExperiment also adds a group in
    // experimentGroups.
    case 'bundleRefused':
    case 'backupLimitRefused':
    case 'bundleExperiment':
      return { dynamicBundlingV1: { config: { experiment: true, rawData: '' } } };
    default:
      return {};
  }
}

export function featuresOf(install: Install, context: Context) {
  const key = brandings[install.brandingKey]?.features ?? '';
  // The pattern holds only at the start of a path: 'claims/new' is opened for this install,
  // 'articles/claims' as a plain page.
  const page = (path: string) =>
    /^(claims|appointments)\//.test(path) ? pageOfInstall(context, path, install) : context.page(path);
  // A key without a feature set spreads as nothing, which leaves only the test value's changes.
  const ofPartner = withToolsCase({ ...featureSets[key]?.nodes(page), ...changesFor(install) }, install);
  const nodes = withChosenServices(withSupportCase(ofPartner, install), install, context);
  // Comes after the other stages, so that none of them can bring claim filing back.
  if (lineCaseOf(install.lineNumber) === 'noClaimFiling') {
    delete nodes.claimFilingV1;
    delete nodes.claimFilingV2;
  }
  // The feature is spread after the id, so one that has an id of its own keeps it. For install 7,
  // speedTestV1 gets '7-speedTestV1'.
  return Object.fromEntries(
    Object.entries(nodes).map(([name, feature]) => [name, { id: `${install.id}-${name}`, ...feature }]),
  );
}

export const features: Resolvers = {
  Query: {
    featureConfiguration: (_, __, context) => featuresOf(requireInstall(context), context),
    experimentGroups(_, __, context) {
      const isInExperiment = lineCaseOf(requireInstall(context).lineNumber) === 'bundleExperiment';
      return [{ groupId: 'new-dashboard' }, ...(isInExperiment ? [{ groupId: 'service-bundles' }] : [])];
    },
  },
  PlanCardsV1Config: {
    // A card without the flag counts as enabled.
    cards: ({ cards }: { cards: { disabled?: boolean }[] }, { includeDisabled }) =>
      includeDisabled ? cards : cards.filter((card) => !card.disabled),
  },
};
