import { storageKeys } from '@/config/storageKeys';
import { ageOf } from '../helpers/ageOf';
import { useAsyncStorage } from '../storage/useAsyncStorage';

const thirtyDays = 2_592_000_000;

/** Whether enough time has passed since the first report for there to be something to show. */
export function useProtectionReportData(): boolean {
  const [start] = useAsyncStorage(storageKeys.protectionReportStartDate);
  return start !== null && ageOf(Number(start)) >= thirtyDays;
}
