import type { CoveragePolicySummary } from './data/coverage';
import { type Reading, useEntitlement } from './data/useEntitlement';

export function useSundrelPolicy(reading: Reading = {}): CoveragePolicySummary | undefined {
  const entitlement = useEntitlement(reading);
  if (!entitlement) return undefined;
  const { contractId, policyId } = entitlement.policy;
  return { contractId, policyId, isInitialState: entitlement.isInitialState };
}
