/*
 * Splits the customer's bundles into a recommended one, a custom one and the rest, and turns the
 * choice among them into a filled cart and a next screen. The presenter appears only once at least
 * one bundle is known.
 */
import type { ScreenProps } from '@/config/routes';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import type { CoverageBundle } from '../data/coverage';
import { Page } from '../kit/Page';
import { ScreenHeader } from '../parts/ScreenHeader';
import { useBundles } from '../useBundles';
import { useCoverageCart } from '../useCoverageCart';
import { RecommendedBundlePresenter } from './RecommendedBundlePresenter';

const coverage = { isCore: false };

export function RecommendedBundleScreen({ route }: ScreenProps<'RecommendedBundle'>) {
  const navigation = useAppNavigation();
  const { initializeCart } = useCoverageCart();
  const [recommended] = useBundles({ filter: { category: route.params?.bundleCategory, coverage } });
  const [custom] = useBundles({ filter: { isCustom: true } });
  // Without a recommended bundle the comparison is with undefined, and no bundle is dropped.
  const other = useBundles({ filter: { isCustom: false, coverage } }).filter(
    ({ productCode }) => productCode !== recommended?.productCode,
  );

  const onContinue = (bundle: CoverageBundle) => {
    // The cart is filled before the next screen opens. A custom bundle starts with an empty cart,
    // the others with their selected coverages.
    initializeCart(bundle, !bundle.isCustom);
    navigation.navigate(bundle.isCustom ? 'PickYourServices' : 'ReviewSelections');
  };

  return (
    <Page>
      <ScreenHeader title="RECOMMENDATIONS" />
      {(recommended || custom || other.length > 0) && (
        <RecommendedBundlePresenter
          recommended={recommended}
          other={other}
          custom={custom}
          onContinue={onContinue}
        />
      )}
    </Page>
  );
}
