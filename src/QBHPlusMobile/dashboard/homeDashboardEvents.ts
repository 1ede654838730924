/*
 * Makes the analytics events for what happens on the dashboard. Most carry the extra Which,
 * telling the card or offer concerned.
 */
import { eventWith } from '@/services/analytics/eventMakers';
import type { AnalyticsEvent } from '@/services/analytics/events';

export const ProtectionPlanCardTapped = eventWith('Protection plan card tapped', 'Which');
export const NotificationTapped = eventWith('Notification tapped', 'Which');
export const OfferViewed = eventWith('Offer viewed', 'Which');

/**
 * Needs both extras: ('View policy', 'Denied') reports that the warning before that page was
 * cancelled.
 */
export const OpenExternalLinkRequested = (which: string, result: 'Accepted' | 'Denied'): AnalyticsEvent => ({
  name: 'Open external link requested',
  extras: { Which: which, Result: result },
});

export const AddYourConnectedDevicesTapped = (): AnalyticsEvent => ({
  name: 'Add your connected devices notification tapped',
});
