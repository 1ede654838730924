import type { FetchPolicy } from '@apollo/client';
import { fetchSundrelPolicy } from '@/services/coverages/fetchSundrelPolicy';
import type { Coverage } from './data/coverage';

const isInitialState = async (fetchPolicy: FetchPolicy) =>
  (await fetchSundrelPolicy(fetchPolicy))?.data?.getSundrelCoverages?.isInitialState;

/** Whether the customer has yet to choose. Only the gateway can say so: the answer to a choice may have been lost. */
export const shouldLaunchOnboarding = async (): Promise<boolean> =>
  (await isInitialState('cache-only')) !== false && (await isInitialState('network-only')) === true;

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
