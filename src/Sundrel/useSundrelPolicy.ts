import type { CoveragePolicySummary } from './coverage';
import { type Reading, useEntitlement } from './data/useEntitlement';

export function useSundrelPolicy(reading: Reading = {}): CoveragePolicySummary | undefined {
  const entitlement = useEntitlement(reading);
  if (!entitlement) return undefined;
  const { contractId, policyId, customer } = entitlement.policy;
  return { contractId, policyId, customer, isInitialState: entitlement.isInitialState };
}
