/*
 * Holds the two pure decisions behind the device screen: which body fits the token and the
 * contract, and which sub-features the inventory is loaded with. Neither keeps state, so both can
 * run on every render.
 */
import type { DeviceInventoryFeature, Features } from '@/config/features/featureTypes';
import { isDeviceInventoryFeatureV2 } from '@/HomeDeviceInventory/inventoryFeature';
import type { SubFeature } from '@/HomeDeviceInventory/records';

export type PresenterStateCase = 'refresher' | 'spinner' | 'noContract' | 'deviceInventory';

interface PresenterInput {
  accessToken?: string;
  contractId?: string;
  enableRefresh: boolean;
}

export function getPresenterState({
  accessToken,
  contractId,
  enableRefresh,
}: PresenterInput): PresenterStateCase {
  // The token comes first: without one, even a known contract gives 'spinner'. An empty string
  // counts as missing.
  if (!accessToken) return 'spinner';
  if (contractId) return 'deviceInventory';
  return enableRefresh ? 'refresher' : 'noContract';
}

/** The first version of the feature names none; its plan card stands in. */
export function getSubFeatures(
  feature: DeviceInventoryFeature,
  planCards: Features['planCardsFeature'],
): readonly SubFeature[] {
  // An empty list is truthy, so a V2 feature with `[]` keeps it and gets no card.
  if (isDeviceInventoryFeatureV2(feature) && feature.subFeatures) return feature.subFeatures;
  // A card whose `disabled` is undefined is passed over, and the first match wins.
  const card = planCards?.cards.find(({ type, disabled }) => type === 'FILE_CLAIM' && disabled === false);
  return card ? [{ type: 'FILE_A_CLAIM', url: card.url }] : [];
}
