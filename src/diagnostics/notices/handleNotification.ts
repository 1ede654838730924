import { recordOf } from '../commands/command';
import { handleDiagnosticNotification } from './diagnosticNotices';
import { NotificationGroup } from './notificationGroup';
import type { OpenedNotice } from './openedNotice';
import {
  handleBackupNotification,
  handleWebShieldNotification,
  handleWifiSecurityNotification,
} from './toolNotices';

/** By the group's name as its senders write it. */
const handlers = new Map<unknown, (notice: OpenedNotice) => void>([
  ['backup', handleBackupNotification],
  ['restore', handleBackupNotification],
  ['alerts', handleDiagnosticNotification],
  ['commands', handleDiagnosticNotification],
  ['wifiSecurity', handleWifiSecurityNotification],
  ['webShield', handleWebShieldNotification],
] satisfies [NotificationGroup, unknown][]);

/** Leads to what an opened notice is about. A notice of a group that nobody handles ends here. */
export function handleNotification(notice: OpenedNotice): void {
  if (isSNCRBackupVideoNotification(notice)) {
    handleBackupNotification(notice);
  } else {
    const { notification, group } = fcmNotificationResult(notice) ?? unwrapNotificationAndGroup(notice);
    handlers.get(group)?.(notification);
  }
}

interface Grouped {
  notification: OpenedNotice;
  group: unknown;
}

const isSNCRBackupVideoNotification = ({ data }: OpenedNotice) =>
  data?.notificationId === NotificationGroup.backupVideo;

/** The servers mark their messages. */
const fcmNotificationResult = (notice: OpenedNotice): Grouped | undefined =>
  notice.data?.sender === 'fcm' ? { notification: notice, group: notice.data.group } : undefined;

/** The app's own notices come wrapped. */
function unwrapNotificationAndGroup(notice: OpenedNotice): Grouped {
  const inner = recordOf(notice.data?.notification);
  const data = recordOf(inner?.data);
  return { notification: { data }, group: data?.group || inner?.notificationId };
}
