/*
 * Makes the analytics events of the Wi-Fi tool. Most come from eventWith, which fixes a name and
 * the key of one extra; the finished scan has four extras and goes to an additional tracker.
 */
import { eventWith } from '@/services/analytics/eventMakers';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { intercomAnalyticsTracker } from '@/services/analytics/intercomAnalyticsTracker';

export const WiFiSecurityScanCompletedEvent = (
  Duration: string,
  Result: string,
  Auto: boolean,
  Which: string[],
): AnalyticsEvent => ({
  name: 'Wi-Fi security scan completed',
  extras: { Duration, Which, Auto, Result },
  extraTrackers: [intercomAnalyticsTracker],
});

export const TrustThisNetworkTappedEvent = eventWith('Trust this network tapped', 'Which');
/**
 * The call supplies the extra's value: 'Trusted Screen' becomes the event's From.
 */
export const ViewTrustedNetworksTappedEvent = eventWith('View trusted networks tapped', 'From');
export const UndoTrustedNetworkTappedEvent = eventWith('Undo trusted network tapped', 'Which');
export const OpenWifiSettingsTappedEvent = eventWith('Open Wi-Fi settings tapped', 'From');
export const LearnMoreTappedEvent = eventWith('Learn more tapped', 'Which');

/**
 * Both notice events share one Which value, by which a tap is matched with its notice. The event
 * is made when the returned function is called.
 */
const aboutNotice = (name: string) => () => eventWith(name, 'Which')('Insecure network detected');

/** @offered Nothing sends it: only the tap on the notice is told. */
export const UnsecureWiFiNotificationEvent = aboutNotice('Notification sent');
export const UnsecureWiFiNotificationTappedEvent = aboutNotice('Notification tapped');
