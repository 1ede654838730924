/*
 * Reports offers as viewed, with the caller's set as the memory between calls.
 */
import type { AnalyticsWrapper } from '@/services/analytics/analytics';
import { OfferViewed } from '../dashboard/homeDashboardEvents';
import type { HomeNotification } from './homeNotifications';

interface ViewedOffers {
  notifications: readonly HomeNotification[];
  analytics: Pick<AnalyticsWrapper, 'trackEvent'>;
  /** Titles that were reported already. */
  offersViewed: Set<string>;
}

export function trackViewedOffers({ notifications, analytics, offersViewed }: ViewedOffers): void {
  for (const { category, analytics_title } of notifications) {
    // The set is asked on each step, so two offers of one title in the same list give one report:
    // the first adds the title, the second is skipped.
    if (category !== 'offer' || offersViewed.has(analytics_title)) continue;
    analytics.trackEvent(OfferViewed(analytics_title));
    offersViewed.add(analytics_title);
  }
}
