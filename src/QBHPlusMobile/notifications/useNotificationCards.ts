/*
 * Builds the cards of the home dashboard from the current notifications and the claims that
 * filterOldClaims lets through. Both are mapped to card props on each render, with taps that run
 * an entry of the action map, open a page or go to the claim's details. Offers in the list are
 * reported as viewed on the way.
 */
import { useEffect, useMemo } from 'react';
import { mapClaimToProps } from '@/HomeTab/claimCard';
import { useAnalytics } from '@/services/analytics/analytics';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { filterOldClaims } from '../claims/filterOldClaims';
import { useLatestClaims } from '../claims/useLatestClaims';
import { offersViewed } from '../offersViewed';
import { createActionMap } from './createActionMap';
import { type HomeNotificationCard, mapNotificationToProps } from './notificationCard';
import { trackViewedOffers } from './trackViewedOffers';
import { useNotificationData } from './useNotificationData';

/** The notifications, and after them the claims of the last week. */
export function useNotificationCards({
  navigation,
}: {
  navigation: Pick<AppNavigation, 'navigate'>;
}): HomeNotificationCard[] {
  const analytics = useAnalytics();
  const theme = useTheme();
  const { notifications } = useNotificationData();
  const claims = filterOldClaims(useLatestClaims());
  const actions = useMemo(() => createActionMap({ analytics, navigation }), [analytics, navigation]);
  // Without a dependency list this runs after every render. The offersViewed set, which outlives
  // the component, is what keeps a second render from reporting an offer again.
  useEffect(() => trackViewedOffers({ notifications, analytics, offersViewed }));

  return [
    ...notifications.map((datum) => {
      // Leaving the action undefined makes mapNotificationToProps open the url of the datum.
      const action = datum.action === 'upsell' ? undefined : actions[datum.action];
      return mapNotificationToProps({ datum, action, analytics, theme });
    }),
    ...claims.map((claim) =>
      mapClaimToProps(claim, theme, () => navigation.navigate('HomeClaimDetailScreen', { claim })),
    ),
  ];
}
