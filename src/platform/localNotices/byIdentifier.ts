/*
 * Shows, schedules and cancels notices through Expo, using the caller's identifier for all three.
 * Failures reach the callback when scheduling and the console otherwise.
 */
import * as Notifications from 'expo-notifications';
import type { NoticesByIdentifier } from '.';
import { noticePermission } from './noticePermission';

const report = (error: unknown) => console.error('A notice could not be changed:', error);

/** An iPhone's notices. One takes the place of an earlier one with its identifier. */
export const byIdentifier: NoticesByIdentifier = {
  ...noticePermission,
  sendLocalNotification(identifier, title, body, data) {
    Notifications.scheduleNotificationAsync({
      identifier,
      content: { title, body, data },
      trigger: null,
    }).catch(report);
  },
  // Repeats at every match: `{ hour: 9, minute: 0 }` fires daily at 9:00.
  scheduleLocalNotification(identifier, title, body, data, dateComponents, callback) {
    Notifications.scheduleNotificationAsync({
      identifier,
      content: { title, body, data },
      trigger: {
        type: Notifications.SchedulableTriggerInputTypes.CALENDAR,
        repeats: true,
        ...dateComponents,
      },
    }).then(() => callback(null), callback);
  },
  // The notice may still be pending or already be on display, so both are cleared.
  cancelLocalNotification(identifier) {
    Notifications.cancelScheduledNotificationAsync(identifier).catch(report);
    Notifications.dismissNotificationAsync(identifier).catch(report);
  },
};
