import {
  handleBackupNotification,
  handleDiagnosticNotification,
  handleWebShieldNotification,
  handleWifiSecurityNotification,
  type NoticeFields,
} from './noticeHandlers';
import { NotificationGroup } from './notificationGroup';

const handlers: Partial<Record<NotificationGroup, (fields: NoticeFields) => void>> = {
  backup: handleBackupNotification,
  restore: handleBackupNotification,
  alerts: handleDiagnosticNotification,
  commands: handleDiagnosticNotification,
  wifiSecurity: handleWifiSecurityNotification,
  webShield: handleWebShieldNotification,
};

/** Leads to what an opened notice is about. A notice of a group that nobody handles ends here. */
export function handleNotification(data: NoticeFields): void {
  const { group, fields } = data.sender === 'fcm' ? { group: data.group, fields: data } : unwrap(data);
  if (data.notificationId === NotificationGroup.backupVideo) handleBackupNotification(data);
  else if (isGroup(group)) handlers[group]?.(fields);
}

/** The app's own notices, and those of iPhones, come wrapped. */
function unwrap({ notification }: NoticeFields): { group: unknown; fields: NoticeFields } {
  const { notificationId, data: fields = {} } = (notification ?? {}) as {
    notificationId?: string;
    data?: NoticeFields;
  };
  return { group: fields.group || notificationId, fields };
}

const isGroup = (name: unknown): name is NotificationGroup =>
  typeof name === 'string' && Object.hasOwn(NotificationGroup, name);
