import { type DeviceAlert, QuenbySdk } from '@/platform/metricsSdk';
import { analytics } from '@/services/analytics/analytics';
import { AVAILABLE_ALERTS } from '../availableAlerts';
import { sendLocalNotification } from '../notices/sendLocalNotification';
import { AlertNotificationSentEvent } from './alertEvents';

const aboutApps = [QuenbySdk.AppBatteryConsumptionAlertCode, QuenbySdk.AppDataUsageAlertCode];

/** Shows a notice for each alert that has a screen, but for the missing permission: that one only has a card. */
export function notifyOfAlerts(alerts: readonly DeviceAlert[]): void {
  for (const alert of alerts) {
    const definition = AVAILABLE_ALERTS.find(({ code }) => code === alert.code);
    if (!definition || alert.code === QuenbySdk.UsageAccessPermissionAlertCode) continue;
    const { app_name } = alert.data;
    const isNamed = app_name !== undefined && aboutApps.includes(alert.code);
    analytics.trackEvent(AlertNotificationSentEvent(alert));
    sendLocalNotification({
      title: isNamed ? definition.title.replace('{0}', () => String(app_name)) : definition.title,
      message: definition.description,
      channelId: 'Alerts',
      data: { type: alert.code.toLowerCase(), group: 'alerts', alert },
      uniqueId: 4,
    });
  }
}
