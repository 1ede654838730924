import {
  extrasPath,
  featuresPath,
  restorePath,
  safeBrowsingPath,
  wifiSecurityNoticePath,
} from '@/config/linkPaths';
import { analytics } from '@/services/analytics/analytics';
import {
  AutoBackupNotificationTapEvent,
  InProgressBackupNotificationTapEvent,
  InProgressRestoreNotificationTapEvent,
} from './noticeEvents';
import { NotificationGroup } from './notificationGroup';
import type { OpenedNotice } from './openedNotice';
import { openPath } from './openPath';

export function handleBackupNotification({ data: { type, group, action: given } = {} }: OpenedNotice): void {
  if (!type) return;
  const action = given ?? '';
  if (group === NotificationGroup.backup) {
    const isReminder = action === 'start-backup';
    analytics.trackEvent(
      isReminder ? AutoBackupNotificationTapEvent() : InProgressBackupNotificationTapEvent(),
    );
    openPath(`${extrasPath}backup/${type}`, extrasPath, { action });
  } else if (group === NotificationGroup.restore) {
    analytics.trackEvent(InProgressRestoreNotificationTapEvent());
    openPath(restorePath + action, extrasPath);
  } else {
    openPath('', extrasPath);
  }
}

export function handleWifiSecurityNotification({ data: { type } = {} }: OpenedNotice): void {
  if (type) openPath(`${wifiSecurityNoticePath}${type}/:SecurityScanResult`, extrasPath);
}

export function handleWebShieldNotification({ data: { type } = {} }: OpenedNotice): void {
  if (type) openPath(safeBrowsingPath, featuresPath);
}
