import { storageKeys } from '@/config/storageKeys';
import { getValue, storeValue } from '@/services/storage/storedValues';

/** Until when this phone is approved for an upgrade. What is no date counts as no approval. */
export async function retrieveExpirationDate(): Promise<Date | undefined> {
  const time = Date.parse((await getValue(storageKeys.tradeUpExpiry)) ?? '');
  return Number.isNaN(time) ? undefined : new Date(time);
}

/** Without a date, the approval is removed. */
export const storeExpirationDate = (date?: Date): Promise<void> =>
  storeValue(storageKeys.tradeUpExpiry, date?.toISOString());
