import type { Deductible } from '@/config/routes/plan';
import { useAnalytics } from '@/services/analytics/analytics';
import { NotificationCard } from '@/ui/cards/NotificationCard';
import { styled, theme } from '@/ui/theme/styled';
import { DeductibleIcon } from '../deductibles/DeductibleIcon';
import { FeeTappedEvent } from './planEvents';

interface DeductibleCardsProps {
  deductibles: readonly (Deductible | null)[];
  onPress: () => void;
}

/** A card for each fee that has both a name and a price to show. */
export function DeductibleCards({ deductibles, onPress }: DeductibleCardsProps) {
  const analytics = useAnalytics();
  return deductibles.map((deductible, index) => {
    if (!deductible?.friendlyName || !deductible.subheader) return null;
    const { friendlyName, subheader, type } = deductible;
    return (
      <FeeCard
        // biome-ignore lint/suspicious/noArrayIndexKey: a plan may have two fees of one kind
        key={index}
        title={friendlyName}
        description={subheader}
        icon={<DeductibleIcon deductibleType={type} width={32} height={32} />}
        onPress={() => {
          analytics.trackEvent(FeeTappedEvent(friendlyName));
          onPress();
        }}
      />
    );
  });
}

const FeeCard = styled(NotificationCard, {
  marginTop: 16,
  marginHorizontal: 16,
  backgroundColor: theme.colors.cardBackgroundColor,
});
