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

const telling =
  (name: string, extra: 'Which' | 'From') =>
  (value: string): AnalyticsEvent => ({ name, extras: { [extra]: value } });

export const TrustThisNetworkTappedEvent = telling('Trust this network tapped', 'Which');
export const ViewTrustedNetworksTappedEvent = telling('View trusted networks tapped', 'From');
export const UndoTrustedNetworkTappedEvent = telling('Undo trusted network tapped', 'Which');
export const OpenWifiSettingsTappedEvent = telling('Open Wi-Fi settings tapped', 'From');
export const LearnMoreTappedEvent = telling('Learn more tapped', 'Which');

export const UnsecureWiFiNotificationTappedEvent = (): AnalyticsEvent => ({
  name: 'Notification tapped',
  extras: { Which: 'Insecure network detected' },
});
