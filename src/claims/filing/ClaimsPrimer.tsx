import type { ScreenProps } from '@/config/routes';
import { useAnalytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { StartClaimEvent } from '../claimEvents';
import { Presenter } from './ClaimsPrimerPresenter';

/** What to have at hand before a claim. */
export function ClaimsPrimer({ route }: ScreenProps<'ClaimsPrimer'>) {
  const navigation = useAppNavigation();
  const analytics = useAnalytics();
  const start = () => {
    if (!route.params) {
      console.error('Claims screen parameters not being set');
      return;
    }
    const { uri, integration } = route.params;
    analytics.trackEvent(StartClaimEvent(integration));
    navigation.navigate('ClaimsScreen', { uri });
  };
  return <Presenter onNext={start} />;
}
