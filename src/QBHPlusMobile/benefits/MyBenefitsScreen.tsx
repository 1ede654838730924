/*
 * Gives the benefits their navigation: protection leads to its details, and services to the portal
 * at an address from the plan cards.
 */
import { useFeatures } from '@/services/features/features';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { isWebAddress } from '@/ui/web/pageMessage';
import { urlWithQBHParams } from '../plan/urlWithQBHParams';
import { MyBenefitsPresenter } from './MyBenefitsPresenter';

export function MyBenefitsScreen() {
  const navigation = useAppNavigation();
  const cards = useFeatures().planCardsFeature?.cards ?? [];
  // The last services card wins, even if its address is unusable; an earlier one isn't tried
  // instead.
  const servicesUrl = cards.filter(({ type }) => type === 'SERVICES').at(-1)?.url;
  return (
    <MyBenefitsPresenter
      onOpenProtection={() => navigation.navigate('ProtectionDetailsScreen')}
      onOpenServices={
        isWebAddress(servicesUrl)
          ? () => navigation.navigate('QBHPortal', { uri: urlWithQBHParams(servicesUrl) })
          : undefined
      }
    />
  );
}
