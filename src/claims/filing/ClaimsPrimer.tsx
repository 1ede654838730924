/*
 * Stands before the claim form and hands its address on. Without route parameters the screen still
 * appears, but the error is logged, and the button logs it again instead of leading on.
 */
import { useEffect } from 'react';
import type { ScreenProps } from '@/config/routes';
import { useAnalytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Presenter } from './ClaimsPrimerPresenter';
import { StartClaimEvent } from './claimEvents';

const reportMissingParams = () => console.error('Claims screen parameters not being set');

/** What to have at hand before a claim. */
export function ClaimsPrimer({ route }: ScreenProps<'ClaimsPrimer'>) {
  const navigation = useAppNavigation();
  const analytics = useAnalytics();
  useEffect(() => {
    if (!route.params) reportMissingParams();
  }, [route.params]);
  const start = () => {
    if (!route.params) return reportMissingParams();
    const { uri, integration } = route.params;
    // The integration serves the event alone; the next screen is given just the uri.
    analytics.trackEvent(StartClaimEvent(integration));
    navigation.navigate('ClaimsScreen', { uri });
  };
  return <Presenter onNext={start} />;
}
