import type { AnalyticsEvent } from '@/services/analytics/events';

const tapped = (extras: Record<string, unknown>) => (): AnalyticsEvent => ({
  name: 'Notification tapped',
  extras,
});

export const AutoBackupNotificationTapEvent = tapped({ Auto: true, Which: 'Backup reminder' });
export const InProgressBackupNotificationTapEvent = tapped({ Which: 'Backup in-progress' });
export const InProgressRestoreNotificationTapEvent = tapped({ Which: 'Restore in-progress' });
