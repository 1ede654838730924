/*
 * Condenses the entitlement into a summary: undefined while there is none, but null ids and a
 * false isInitialState where the entitlement lacks them.
 */
import type { CoveragePolicySummary } from './data/coverage';
import { type Reading, useEntitlement } from './data/useEntitlement';

export function useSundrelPolicy(reading: Reading = {}): CoveragePolicySummary | undefined {
  const entitlement = useEntitlement(reading);
  if (!entitlement) return undefined;
  const { policy, isInitialState } = entitlement;
  return {
    contractId: policy?.contractId ?? null,
    policyId: policy?.policyId ?? null,
    isInitialState: isInitialState ?? false,
  };
}
