/*
 * Draws a card from the details of the plan and, on a press, tracks the tap and opens the plan's
 * screen. The policy travels along as a route parameter, so that screen can draw at once without
 * looking it up.
 */
import { format } from 'date-fns/format';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { localDate } from '@/localization/localDate';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { ProtectionCardTapped } from '@/services/protection/protectionEvents';
import { useProtectionDetails } from '@/services/protection/useProtectionDetails';
import { NotificationCard } from '@/ui/cards/NotificationCard';
import { keepsSize } from '@/ui/icons/icon';
import { useTheme } from '@/ui/theme/ThemeProvider';

/**
 * Two outlines in one path, the shield and, from the second `M`, the tick. The even-odd rule
 * leaves the tick unpainted because it lies inside the shield, so the card's colour shows through
 * it.
 */
const shieldWithTick = 'M12 0l12 4v8c0 7-5 11.5-12 14C5 23.5 0 19 0 12V4ZM5 13l5 5 9-9-2-2-7 7-3-3Z';

interface ProtectionCardProps {
  navigation: Pick<AppNavigation, 'navigate'>;
  style?: StyleProp<ViewStyle>;
}

/**
 * Says that the phone is protected, and leads to the plan; nothing while no plan is known.
 * @offered The dashboards draw cards of their own.
 */
export function ProtectionCard({ navigation, style }: ProtectionCardProps) {
  const analytics = useAnalytics();
  const { protectionIconColor, cardViewColor } = useTheme().colors;
  const { shouldShowCard, firstCoverageDate, policy, friendlyModelName } = useProtectionDetails();
  if (!shouldShowCard || !policy) return null;
  // A missing date turns into NaN and not into null, since `new Date(null)` is the start of 1970
  // and the card would claim cover from then on. The invalid date drops the description below, and
  // it must be tested before `format`, which throws on such a date.
  const since = new Date(firstCoverageDate ?? Number.NaN);
  return (
    <NotificationCard
      testID="protection-card"
      title={localize('TITLE')('Protected')}
      description={
        Number.isNaN(since.getTime())
          ? undefined
          : localize('LABEL')('Covered since {{date}}', {
              date: localDate(since, {}, format(since, 'MM/dd/yy')),
            })
      }
      icon={
        <Svg width={24} height={26} viewBox="0 0 24 26" style={keepsSize} aria-hidden>
          <Path d={shieldWithTick} fillRule="evenodd" fill={protectionIconColor} />
        </Svg>
      }
      style={[style, { backgroundColor: cardViewColor }]}
      onPress={() => {
        analytics.trackEvent(ProtectionCardTapped());
        // The route's name of the model is optional but not nullable, hence the change from null
        // to `undefined`.
        navigation.navigate('ProtectionScreen', {
          friendlyModelName: friendlyModelName ?? undefined,
          policy,
        });
      }}
    />
  );
}
