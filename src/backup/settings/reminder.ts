/*
 * Turns a backup schedule into a local notification on iOS and does nothing on other platforms.
 * The schedule becomes a set of calendar fields, and the fields that are present decide how often
 * the reminder is due. Scheduling and cancelling share one fixed identifier, so a cancel needs no
 * record of what was armed before.
 */
import { type BackupSchedule, ScheduleType } from '@/config/backupSchedule';
import { localize } from '@/localization/localize';
import { type DateComponents, RNLocalNotifications } from '@/platform/localNotices';
import { isIOS } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { BackupNotificationAction, BackupNotificationType, weekdayOf } from './schedule';

const identifier = 'BackupIdentifier';
const body = localize('LABEL')('Would you like to back up your phone data now?');
const payload = {
  notification: { data: { type: BackupNotificationType, group: 'backup', action: BackupNotificationAction } },
};

/**
 * Weekly on Sunday at 21:00 gives weekday 1, hour 21, minute 0: `weekdayOf` counts Sunday as 0,
 * while the field starts at 1. A daily schedule has the hour and minute alone, as spreading
 * `false` adds no key.
 */
function scheduledValuesToJson({ type, time }: BackupSchedule): DateComponents {
  return {
    ...(type === ScheduleType.Weekly && { weekday: weekdayOf(time.day) + 1 }),
    ...(type === ScheduleType.Monthly && { day: time.date }),
    hour: time.hour,
    minute: time.minutes,
  };
}

const scheduleIOSBackupNotification = (schedule: BackupSchedule) =>
  RNLocalNotifications.scheduleLocalNotification(
    identifier,
    '',
    body,
    payload,
    scheduledValuesToJson(schedule),
    ignore,
  );

const cancelIOSScheduledNotification = () => RNLocalNotifications.cancelLocalNotification(identifier);

function cancelScheduledNotification(): void {
  if (isIOS) cancelIOSScheduledNotification();
}

/** Arms an iPhone's repeating reminder in place of the last one; "Never" leaves none. */
export function scheduleBackupNotification(schedule: BackupSchedule): void {
  if (schedule.type === ScheduleType.Never) cancelScheduledNotification();
  else if (isIOS) scheduleIOSBackupNotification(schedule);
}
