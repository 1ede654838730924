/*
 * Turns the end of a backup or restore into an analytics event with its result, duration and
 * enabled categories. Reports from the app-wide observer are dropped, and the end of a backup is
 * sent on iOS only.
 */
import { isIOS } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { BackupCompleteEvent, RestoreCompletedEvent } from '../backupEvents';
import { getBackupEnabledCategories } from '../permissions/categories';

interface EndedRun {
  success: boolean;
  /** Seen by the app-wide observer, which leaves the report to the screen. */
  fromAppIndex: boolean;
  /** When the run began. */
  timeStamp?: Date | number | null;
}

/**
 * Whole seconds, rounded down: 90,900 ms gives 90. Without a start it is 0.
 */
const secondsSince = (start: EndedRun['timeStamp']) =>
  start ? Math.floor((Date.now() - Number(start)) / 1000) : 0;

export async function sendBackupStatusAnalytics(run: EndedRun & { reason?: string }): Promise<void> {
  if (run.fromAppIndex || !isIOS) return;
  // Taken before the categories are awaited, so that wait doesn't lengthen the run.
  const duration = secondsSince(run.timeStamp);
  analytics.trackEvent(
    BackupCompleteEvent(run.success, duration, await getBackupEnabledCategories(), run.reason),
  );
}

export async function sendRestoreStatusAnalytic(run: EndedRun): Promise<void> {
  if (run.fromAppIndex) return;
  const duration = secondsSince(run.timeStamp);
  analytics.trackEvent(RestoreCompletedEvent(run.success, duration, await getBackupEnabledCategories()));
}
