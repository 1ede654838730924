/*
 * Gives components the cart's state and its actions in one place. Limit and points come from the
 * newest reading of the bundle, or from the copies in the store when there is none; without any
 * bundle the limit is 0.
 */
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import type { Coverage, CoverageBundle } from './data/coverage';
import { saveCoverages } from './data/saveCoverages';
import { sundrelActions as actions, pointsOf } from './sundrelSlice';
import { useBundles } from './useBundles';

export function useCoverageCart() {
  const dispatch = useAppDispatch();
  const { bundle, selectedCoverages, isSaving } = useAppSelector(({ sundrel }) => sundrel);
  // Prices may have changed since the cart was filled.
  const [newest] = useBundles({
    filter: { productCode: bundle?.productCode ?? '', coverage: { isInCart: true } },
  });
  return {
    bundle,
    selectedCoverages,
    isSaving,
    maxCreditPoints: (newest ?? bundle)?.maxCreditPoints ?? 0,
    creditPointsInCart: pointsOf(newest?.coverages ?? selectedCoverages),
    addToCart: (coverage: Coverage) => dispatch(actions.addToCart(coverage)),
    removeFromCart: (coverage: Coverage) => dispatch(actions.removeFromCart(coverage)),
    clearCart: () => dispatch(actions.clearCart()),
    initializeCart: (next: CoverageBundle, shouldPreload = true) =>
      dispatch(actions.initializeCart({ bundle: next, shouldPreload })),
    /** Says whether the cart was saved, and leaves it as it is. Never fails. */
    async saveSelections(): Promise<boolean> {
      // Nothing is sent without a bundle, and the saving flag isn't touched.
      if (!bundle) return false;
      // Raised before the wait, so that screens can disable their buttons until the answer is in.
      dispatch(actions.setIsSaving(true));
      const isSaved = await saveCoverages(bundle, selectedCoverages);
      dispatch(actions.setIsSaving(false));
      return isSaved;
    },
  };
}
