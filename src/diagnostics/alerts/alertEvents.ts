/*
 * Builds the analytics events for an alert that is sent, tapped or acted on.
 */
import type { DeviceAlert } from '@/platform/metricsSdk';
import type { AnalyticsEvent } from '@/services/analytics/events';

/**
 * Binds the name first and takes the alert later, so both notification events share one way of
 * filling the extras.
 */
const alertEvent =
  (name: string) =>
  ({ code, data }: DeviceAlert): AnalyticsEvent => ({ name, extras: { Alert: code, Data: data } });

export const AlertNotificationSentEvent = alertEvent('Alert notification sent');
export const AlertNotificationTappedEvent = alertEvent('Alert notification tapped');

export const AlertPrimaryActionTappedEvent = (
  code: string,
  data: object,
  action: string,
): AnalyticsEvent => ({
  name: 'Alert primary action tapped',
  extras: { Alert: code, Action: action, Data: data },
});
