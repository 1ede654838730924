/*
 * Decides which policy's inventory is loaded. The first one that the feature offers is kept in
 * state, and a refresh can replace it with the first contract the server returns.
 */
import { useCallback, useState } from 'react';
import type { DeviceInventoryFeature } from '@/config/features/featureTypes';
import { isDeviceInventoryFeatureV1 } from './inventoryFeature';
import { refreshAndFetchCasContracts } from './refreshAndFetchCasContracts';

export interface FirstPolicy {
  policyNumber: string;
  dealerId: string;
}

const policyOf = (contract?: string) =>
  contract ? { policyNumber: String(contract), dealerId: '' } : undefined;

const firstPolicyOf = (feature: DeviceInventoryFeature | null): FirstPolicy | undefined =>
  isDeviceInventoryFeatureV1(feature) ? policyOf(feature.contractIds[0]) : feature?.policies[0];

/** The policy whose inventory is loaded. Once there is one, only a refresh of the contracts changes it. */
export function useContractIdRefresh(feature: DeviceInventoryFeature | null) {
  const [chosen, choose] = useState<FirstPolicy>();
  const [isRefreshing, setRefreshing] = useState(false);
  const firstPolicy = chosen ?? firstPolicyOf(feature);
  // Set while rendering, so React renders again at once with the policy kept. Without the
  // comparison this would repeat without end.
  if (firstPolicy !== chosen) choose(firstPolicy);

  const onRefreshContracts = useCallback(async () => {
    setRefreshing(true);
    // A failed refresh counts as an empty list: the policy from before stays, and the flag is
    // still cleared.
    const [contract] = await refreshAndFetchCasContracts().catch(() => []);
    choose((before) => policyOf(contract) ?? before);
    setRefreshing(false);
  }, []);

  return { firstPolicy, isRefreshing, onRefreshContracts };
}
