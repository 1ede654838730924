/*
 * Joins the entitlement, read with every option other than the filter, to the cart in the store,
 * so that a change in either gives new bundles on the next render.
 */
import { useAppSelector } from '@/services/appStore';
import { type BundleFilter, bundlesOf } from './data/bundlesOf';
import type { CoverageBundle } from './data/coverage';
import { type Reading, useEntitlement } from './data/useEntitlement';

/** Empty while the customer's coverages aren't known. */
export function useBundles({
  filter,
  ...reading
}: Reading & { filter?: BundleFilter } = {}): CoverageBundle[] {
  const entitlement = useEntitlement(reading);
  const cart = useAppSelector(({ sundrel }) => sundrel.selectedCoverages);
  return entitlement ? bundlesOf(entitlement, cart, filter) : [];
}
