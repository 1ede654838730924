import type { ScreenProps } from '@/config/routes';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useCartBundle } from '../data/useCartBundle';
import { useFinish, useIsOnboarding } from '../parts/useFinish';
import { useBundles } from '../useBundles';
import { ReviewSelectionsPresenter } from './ReviewSelectionsPresenter';

export function ReviewSelectionsScreen({ route }: ScreenProps<'ReviewSelections'>) {
  const { canModifySelections = true, shouldHideViewServices = false } = route.params ?? {};
  const navigation = useAppNavigation();
  const { selectedCoverages } = useCartBundle();
  const [saved] = useBundles({ filter: { isActive: true, coverage: { isSelected: true, isCore: false } } });
  return (
    <ReviewSelectionsPresenter
      coverages={canModifySelections ? selectedCoverages : (saved?.coverages ?? [])}
      canModifySelections={canModifySelections}
      isCustomizationFlow={shouldHideViewServices}
      isOnboarding={useIsOnboarding()}
      onViewServices={() => navigation.navigate('PickYourServices')}
      onFinish={useFinish()}
    />
  );
}
