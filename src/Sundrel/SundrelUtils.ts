import { fetchSundrelPolicy, sundrelPolicyRefreshed } from '@/services/coverages/fetchSundrelPolicy';
import type { Coverage } from './data/coverage';

/** Whether the customer has yet to choose. The gateway is only asked when the cache doesn't know. */
export async function shouldLaunchOnboarding(): Promise<boolean> {
  await sundrelPolicyRefreshed();
  const entitlement =
    (await fetchSundrelPolicy('cache-only'))?.data?.getSundrelCoverages ??
    (await fetchSundrelPolicy('network-only'))?.data?.getSundrelCoverages;
  return entitlement?.isInitialState ?? false;
}

/** Coverages without a value in that field form the group "null". */
export function groupCoverages(
  coverages: readonly Coverage[],
  field: keyof Coverage = 'type',
): Record<string, Coverage[]> {
  const groups = new Map<string, Coverage[]>();
  for (const coverage of coverages) {
    const key = String(coverage[field] ?? null);
    groups.set(key, [...(groups.get(key) ?? []), coverage]);
  }
  return Object.fromEntries(groups);
}
