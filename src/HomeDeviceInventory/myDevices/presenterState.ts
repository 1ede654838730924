/*
 * Decides what the inventory screen shows and which sub-features it offers, as plain functions
 * without state. Token, contract and refresh flag are reduced to one tagged state, which is then
 * spread into separate values for the view. The sub-features come from the feature's own
 * configuration or, failing that, from a plan card.
 */
import type { DeviceInventoryFeature, Features } from '@/config/features/featureTypes';
import { isDeviceInventoryFeatureV2 } from '../bootstrap/inventoryFeature';
import type { SubFeature } from '../records';

type PresenterStateCase = 'refresher' | 'spinner' | 'noContract' | 'deviceInventory';

type NoContract = Pick<DeviceInventoryFeature, 'upsellUrl'>;

interface Inventory {
  /** Without a search the devices are shown by category. */
  hasSearch: boolean;
}

/**
 * `as const` keeps each type a literal, so that checking it narrows the props in mapStateToView.
 * The satisfies clause makes a case without an entry a type error.
 */
const presenterStatesFactory = {
  refresher: { type: 'refresher' },
  spinner: { type: 'spinner' },
  noContract: (props: NoContract) => ({ type: 'noContract', props }) as const,
  deviceInventory: (props: Inventory) => ({ type: 'deviceInventory', props }) as const,
} as const satisfies Record<PresenterStateCase, unknown>;

interface PresenterInput extends NoContract, Inventory {
  accessToken?: string;
  contractId?: string;
  enableRefresh: boolean;
}

export function getPresenterState({
  accessToken,
  contractId,
  enableRefresh,
  upsellUrl,
  hasSearch,
}: PresenterInput) {
  const { spinner, refresher, noContract, deviceInventory } = presenterStatesFactory;
  // The order of the checks is the rule. A missing token gives the spinner even if a contract is
  // known, and a contract gives the inventory even if a refresh is allowed. The last line
  // therefore only sees users with a token but no contract.
  if (!accessToken) return spinner;
  if (contractId) return deviceInventory({ hasSearch });
  return enableRefresh ? refresher : noContract({ upsellUrl });
}

/**
 * The states exclude each other, so just one of the four values is true or defined.
 */
export const mapStateToView = (state: ReturnType<typeof getPresenterState>) => ({
  showSpinner: state.type === 'spinner',
  showRefresher: state.type === 'refresher',
  noContractProps: state.type === 'noContract' ? state.props : undefined,
  webviewProps: state.type === 'deviceInventory' ? state.props : undefined,
});

/** The first version of the feature names none; its plan card stands in. */
export function getSubFeatures(
  feature: DeviceInventoryFeature,
  planCards: Features['planCardsFeature'],
): readonly SubFeature[] {
  // An empty list counts as an answer and is returned as it is; the plan card is consulted only
  // when the list is absent.
  if (isDeviceInventoryFeatureV2(feature) && feature.subFeatures) return feature.subFeatures;
  // A card must say outright that it isn't disabled; one that leaves the flag undefined is passed
  // over.
  const card = planCards?.cards.find(({ type, disabled }) => type === 'FILE_CLAIM' && disabled === false);
  return card ? [{ type: 'FILE_A_CLAIM', url: card.url }] : [];
}
