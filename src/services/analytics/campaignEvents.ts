/*
 * Builds the events for campaign links and protection reports. The makers send nothing themselves;
 * their result is meant for trackEvent.
 */
import type { AnalyticsEvent } from './events';
import { intercomAnalyticsTracker } from './intercomAnalyticsTracker';

export const CampaignDeepLinkTappedEvent = (
  campaignId: string | undefined,
  link: string,
  action: string,
): AnalyticsEvent => ({
  name: 'Deep link opened',
  extras: { Which: action, Url: link, 'Campaign Id': campaignId },
});

export const ProtectionReportNotificationTapped = (): AnalyticsEvent => ({
  name: 'Notification tapped',
  extras: { Which: 'Monthly protection report' },
});

/**
 * Names the chat tracker as an extra one, so this event reaches the chat service besides the
 * standing trackers.
 */
export const ProtectionReportTapped = (from: string): AnalyticsEvent => ({
  name: 'Protection report tapped',
  extras: { From: from },
  extraTrackers: [intercomAnalyticsTracker],
});

export const EnableFeatureTapped = (feature: string): AnalyticsEvent => ({
  name: 'Protection report enable feature tapped',
  extras: { Which: feature },
});
