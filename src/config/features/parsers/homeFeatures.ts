/*
 * Turns nodes of a feature set into the values that the app's home features work with. A parser
 * takes its own node, reads the configuration through `configOf` and answers null when something
 * it can't do without is missing. Lists go through `entriesWith`, so an incomplete entry is
 * dropped while the others stay. The parsers share no state and can run in any order.
 */
import { benefitIcons, type DeviceInventoryFeature, type FeatureSet, type Features } from '../featureTypes';
import { configOf, entriesWith, isUsable } from './nodes';

export function parseHomeFeature({ homeV1 }: FeatureSet): Features['homeFeature'] {
  const fingKey = configOf(homeV1)?.fingKey;
  return isUsable(fingKey) ? { fingKey } : null;
}

/** The first version works without any configuration. */
export function parseDeviceInventoryFeature({
  deviceInventoryV1,
  deviceInventoryV2,
}: FeatureSet): DeviceInventoryFeature | null {
  // The mere presence of the second version decides: if it has no policies the result is null,
  // even when a first version came along.
  if (deviceInventoryV2) {
    const config = configOf(deviceInventoryV2);
    if (!config?.policies) return null;
    // The spread stands first so that the defaults below replace its null values. An empty list of
    // policies still gives a feature, as only a missing one is refused.
    return {
      ...config,
      type: config.type ?? 'NATIVE',
      policies: entriesWith('policyNumber', config.policies).map((policy) => ({
        ...policy,
        dealerId: policy.dealerId ?? '',
        policyType: policy.policyType ?? '',
      })),
      subFeatures: config.subFeatures && entriesWith('type', config.subFeatures),
    };
  }
  if (!deviceInventoryV1) return null;
  const config = configOf(deviceInventoryV1);
  return {
    __typename: config?.__typename,
    type: config?.type ?? 'NATIVE',
    url: config?.url ?? null,
    contractIds: config?.contractIds ?? [],
    enableRefresh: config?.enableRefresh ?? false,
    upsellUrl: config?.upsellUrl ?? null,
  };
}

export function parseScanPromptScreenContentFeature({
  scanPromptScreenContentV1,
}: FeatureSet): Features['scanPromptScreenContentFeature'] {
  const config = configOf(scanPromptScreenContentV1);
  if (!config) return null;
  const { headline, scanButtonLabel, cancelButtonLabel, benefitItems } = config;
  // Its buttons have no texts of their own.
  if (!scanButtonLabel || !cancelButtonLabel) return null;
  // An icon that `benefitIcons` doesn't know becomes 'book', and a missing list of benefits
  // becomes an empty one.
  return {
    headline: headline ?? '',
    scanButtonLabel,
    cancelButtonLabel,
    benefitItems: entriesWith('content', benefitItems).map(({ icon, content }) => ({
      icon: benefitIcons.find((known) => known === icon) ?? 'book',
      content,
    })),
  };
}

export function parseQbhPlusMobileFeature({ qbhPlusMobileV1 }: FeatureSet): Features['qbhPlusMobileFeature'] {
  const subFeatures = configOf(qbhPlusMobileV1)?.subFeatures;
  return subFeatures ? { subFeatures: entriesWith('type', subFeatures) } : null;
}
