import { linkPaths } from '@/config/linkPaths';
import { analytics } from '@/services/analytics/analytics';
import { NotificationGroup } from '../notificationGroup';
import {
  AutoBackupNotificationTapEvent,
  InProgressBackupNotificationTapEvent,
  InProgressRestoreNotificationTapEvent,
} from './noticeEvents';
import type { OpenedNotice } from './openedNotice';
import { openPath } from './openPath';

const { extras } = linkPaths;

export function handleBackupNotification({ data: { type, group, action: given } = {} }: OpenedNotice): void {
  if (!type) return;
  const action = given ?? '';
  if (group === NotificationGroup.backup) {
    const isReminder = action === 'start-backup';
    analytics.trackEvent(
      isReminder ? AutoBackupNotificationTapEvent() : InProgressBackupNotificationTapEvent(),
    );
    openPath(`${extras}backup/${type}`, extras, { action });
  } else if (group === NotificationGroup.restore) {
    analytics.trackEvent(InProgressRestoreNotificationTapEvent());
    openPath(linkPaths.restore + action, extras);
  } else {
    openPath('', extras);
  }
}

export function handleWifiSecurityNotification({ data: { type } = {} }: OpenedNotice): void {
  if (type) openPath(`${linkPaths.wifiSecurityNotice}${type}/:SecurityScanResult`, extras);
}

export function handleWebShieldNotification({ data: { type } = {} }: OpenedNotice): void {
  if (type) openPath(linkPaths.safeBrowsing, linkPaths.features);
}
