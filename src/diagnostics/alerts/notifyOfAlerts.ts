import { type DeviceAlert, QuenbySdk } from '@/platform/metricsSdk';
import { analytics } from '@/services/analytics/analytics';
import { AlertNotificationSentEvent } from '../alertEvents';
import { explainAlert } from '../availableAlerts';
import { NotificationGroup } from '../notices/notificationGroup';
import { sendLocalNotification } from '../notices/sendLocalNotification';

/** Shows a notice for each alert that has a screen, but for the missing permission: that one only has a card. */
export function notifyOfAlerts(alerts: readonly DeviceAlert[]): void {
  for (const alert of alerts) {
    const definition = explainAlert(alert);
    if (!definition || alert.code === QuenbySdk.UsageAccessPermissionAlertCode) continue;
    analytics.trackEvent(AlertNotificationSentEvent(alert));
    sendLocalNotification({
      title: definition.title,
      message: definition.description,
      channelId: 'Alerts',
      data: { type: alert.code.toLowerCase(), group: NotificationGroup.alerts, alert },
      uniqueId: 4,
    });
  }
}
