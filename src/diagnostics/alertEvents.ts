/*
 * Builds the analytics events about alerts. Some take a whole alert, others just the values they
 * need. Nothing is sent from here: the caller hands the result to trackEvent.
 */
import type { DeviceAlert } from '@/platform/metricsSdk';
import type { AnalyticsEvent } from '@/services/analytics/events';

/**
 * The first call fixes the name, the second fills in the alert: code 'STORAGE' with data {} gives
 * the extras { Alert: 'STORAGE', Data: {} }.
 */
const alertEvent =
  (name: string) =>
  ({ code, data }: DeviceAlert): AnalyticsEvent => ({ name, extras: { Alert: code, Data: data } });

export const AlertNotificationSentEvent = alertEvent('Alert notification sent');
export const AlertNotificationTappedEvent = alertEvent('Alert notification tapped');
export const AlertCardTappedEvent = alertEvent('Alert card tapped');

export const AlertPrimaryActionTappedEvent = (
  code: string,
  data: object,
  action: string,
): AnalyticsEvent => ({
  name: 'Alert primary action tapped',
  extras: { Alert: code, Action: action, Data: data },
});

/** @offered No alert has this button. */
export const AlertIgnoredTappedEvent = (code: string, data: object): AnalyticsEvent => ({
  name: 'Alert ignore tapped',
  extras: { Alert: code, Data: data },
});

/** @offered No alert has this button. */
export const TroubleshootingTappedEvent = (data: object): AnalyticsEvent => ({
  name: 'Troubleshooting tapped',
  extras: { Data: data },
});
