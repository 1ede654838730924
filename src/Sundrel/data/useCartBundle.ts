import { useBundles } from '../useBundles';
import { useCoverageCart } from '../useCoverageCart';
import type { Coverage } from './coverage';

/** The cart's bundle, without its core coverages, as the gateway last described it. */
export function useCartBundle() {
  const { bundle: atStart, selectedCoverages } = useCoverageCart();
  const [bundle] = useBundles({
    filter: { productCode: atStart?.productCode ?? '', coverage: { isCore: false } },
  });
  /** Copies grow old: the cart changes, and a save locks coverages. */
  const refresh = (coverage: Coverage) =>
    bundle?.coverages.find(({ productCode }) => productCode === coverage.productCode) ?? coverage;
  return { bundle, refresh, selectedCoverages: selectedCoverages.map(refresh) };
}
