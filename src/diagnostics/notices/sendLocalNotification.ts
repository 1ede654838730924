import { type LocalNotificationRequest, RNLocalNotifications } from '@/platform/localNotices';

/** Shows a notice of the app. When the user opens it, its data leads on like that of a push message. */
export function sendLocalNotification({
  priority = 0,
  ...notice
}: Omit<LocalNotificationRequest, 'priority'> & { priority?: number }): void {
  RNLocalNotifications.displayNotification({ ...notice, priority });
}
