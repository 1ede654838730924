/*
 * Stores when the report's period began and has the native module schedule its reminder. Two
 * stored values record what has been done, so later calls with both present change nothing.
 */
import { storageKeys } from '@/config/storageKeys';
import { ProtectionReport } from '@/platform/protectionReport';
import { makeQueue } from '@/services/helpers/queue';
import { getValue, storeValue } from '@/services/storage/storedValues';

const { protectionReportStartDate: startKey, protectionReportNotificationScheduled: scheduledKey } =
  storageKeys;
/**
 * All calls share one queue, so that two uploads ending together don't both find the values
 * missing.
 */
const inTurn = makeQueue();

/** The first upload begins the report's month, and the reminder at its end. */
export const setProtectionReportEnabledDate = (): Promise<void> =>
  inTurn(async () => {
    const startDate = await getValue(startKey);
    if ((await getValue(scheduledKey)) === null) {
      ProtectionReport.scheduleProtectionReportReminder();
      await storeValue(scheduledKey, 'true');
    }
    // A stored start date is kept; later uploads don't move it.
    if (!startDate) {
      await storeValue(startKey, String(Date.now()));
      ProtectionReport.scheduleProtectionReportReminder();
    }
  });
