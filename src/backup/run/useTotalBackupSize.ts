/*
 * Adds up the pending bytes and keeps the sum current on screen. A size event only prompts a fresh
 * query; its own payload isn't used.
 */
import { useEffect, useState } from 'react';
import { BackupSdk } from '@/platform/backupSdk';
import { addSizeEventListener, amountOf, isWaiting } from '../sdkEvents';
import { logFailure } from './logFailure';

/** The bytes that wait in the enabled categories; nothing while the SDK hasn't counted. */
export async function getTotalBackupSize(): Promise<number | undefined> {
  const records = await BackupSdk.getContentAvailableForBackup();
  // Kept apart from 0, which means that a count exists and nothing waits. The hook then leaves its
  // last total in place.
  if (!records?.length) return undefined;
  return records.filter(isWaiting).reduce((sum, { pendingSize }) => sum + amountOf(pendingSize), 0);
}

export function useTotalBackupSize(): { totalBackupSize: number } {
  const [totalBackupSize, setTotal] = useState(0);
  useEffect(() => {
    const compute = () =>
      void getTotalBackupSize().then(
        (total) => total !== undefined && setTotal(total),
        logFailure('Error while onPendingUpdated in total '),
      );
    const subscription = addSizeEventListener(compute);
    compute();
    // Ends the subscription on unmount.
    return () => subscription.remove();
  }, []);
  return { totalBackupSize };
}
