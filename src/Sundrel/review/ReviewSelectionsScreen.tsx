/*
 * Feeds the review from one of two sources: the cart while selections can be modified, or else the
 * active bundle's own selected coverages. Leaving the second mode for the catalogue first copies
 * that bundle into the cart, so that editing continues from the list just shown.
 */
import type { ScreenProps } from '@/config/routes';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useCartBundle } from '../data/useCartBundle';
import { useFinish, useIsOnboarding } from '../parts/useFinish';
import { useBundles } from '../useBundles';
import { useCoverageCart } from '../useCoverageCart';
import { ReviewSelectionsPresenter } from './ReviewSelectionsPresenter';

export function ReviewSelectionsScreen({ route }: ScreenProps<'ReviewSelections'>) {
  const { canModifySelections = true, shouldHideViewServices = false } = route.params ?? {};
  const navigation = useAppNavigation();
  const { selectedCoverages } = useCartBundle();
  const { initializeCart } = useCoverageCart();
  const [active] = useBundles({ filter: { isActive: true } });
  // The same condition by which initializeCart preloads the cart, so the list shown and the cart
  // made from it agree. Without an active bundle the list is empty.
  const saved = active?.coverages.filter(({ isSelected, isCore }) => isSelected && !isCore) ?? [];
  const viewServices = () => {
    // A change begins with what is shown, whatever the cart holds from earlier.
    if (!canModifySelections && active) initializeCart(active);
    navigation.navigate('PickYourServices');
  };
  return (
    <ReviewSelectionsPresenter
      coverages={canModifySelections ? selectedCoverages : saved}
      canModifySelections={canModifySelections}
      isCustomizationFlow={shouldHideViewServices}
      isOnboarding={useIsOnboarding()}
      onViewServices={viewServices}
      onFinish={useFinish()}
    />
  );
}
