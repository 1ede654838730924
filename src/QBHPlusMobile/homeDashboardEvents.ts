/*
 * Makes the dashboard's analytics events as plain objects with a name and, where there is
 * something to tell, extras.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';

/**
 * Takes the name first and the detail later: about('Offer viewed')('A') gives the name “Offer
 * viewed” with the extras { Which: 'A' }.
 */
const about =
  (name: string) =>
  (which: string): AnalyticsEvent => ({ name, extras: { Which: which } });

export const ProtectionPlanCardTapped = about('Protection plan card tapped');
export const NotificationTapped = about('Notification tapped');
export const OfferViewed = about('Offer viewed');

export const OpenExternalLinkRequested = (which: string, result: 'Accepted' | 'Denied'): AnalyticsEvent => ({
  name: 'Open external link requested',
  extras: { Which: which, Result: result },
});

export const AddYourConnectedDevicesTapped = (): AnalyticsEvent => ({
  name: 'Add your connected devices notification tapped',
});
