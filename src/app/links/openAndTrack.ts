import { analytics } from '@/services/analytics/analytics';
import {
  CampaignDeepLinkTappedEvent,
  ProtectionReportNotificationTapped,
} from '@/services/analytics/campaignEvents';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { handleDeeplink } from '@/services/navigation/handleDeeplink';

export interface CampaignTap {
  /** As it came, with its query. */
  link: string;
  /** The same without its query. */
  campaignUrl: string;
  /** The link table has opened its tool already; only the report is left to do. */
  isToolOpened: boolean;
}

export interface CampaignTarget {
  link: string;
  /** Opens when the link itself can't. */
  fallback: string;
  /** Its name in the report. */
  which: string;
}

export function handleAndTrackDeeplink(tap: CampaignTap, target: CampaignTarget): Promise<void> {
  const campaignId = tap.link.split('=')[1];
  return openAndTrack(tap, target, CampaignDeepLinkTappedEvent(campaignId, tap.campaignUrl, target.which));
}

/** For a tapped notice of the app itself, which is no campaign. */
export const handleAndTrackNotificationClick = (tap: CampaignTap, target: CampaignTarget): Promise<void> =>
  openAndTrack(tap, target, ProtectionReportNotificationTapped());

async function openAndTrack(tap: CampaignTap, target: CampaignTarget, event: AnalyticsEvent): Promise<void> {
  try {
    if (!tap.isToolOpened) await handleDeeplink(encodeURI(target.link), target.fallback);
  } catch (error) {
    console.error(`Unable to open campaign deeplink ${String(error)}`);
    return;
  }
  analytics.trackEvent(event);
}
