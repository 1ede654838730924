import { type StorageKey, storageKeys } from '@/config/storageKeys';
import { ignore } from '../helpers/ignore';
import { getValue, storeValue } from '../storage/storedValues';

/** Settles when this launch is part of the monthly count. */
let monthlyIncrement: Promise<void> = Promise.resolve();

/** The first launch leaves the monthly count at 0, so a month's count is one behind its launches. */
export function incrementAndSaveLaunchCounts(): void {
  monthlyIncrement = increment(storageKeys.MONTHLY_LAUNCH_COUNT_KEY).then(ignore, ignore);
  getTotalLaunchCount()
    .then((count) => storeValue(storageKeys.TOTAL_LAUNCH_COUNT_KEY, String(count + 1)))
    .catch(ignore);
}

export async function getTotalLaunchCount(): Promise<number> {
  return Number(await getValue(storageKeys.TOTAL_LAUNCH_COUNT_KEY));
}

/** With this launch counted. */
export async function getMonthlyLaunchCount(): Promise<number> {
  await monthlyIncrement;
  return Number(await getValue(storageKeys.MONTHLY_LAUNCH_COUNT_KEY));
}

/** The month of the last roll-over; January when there was none. */
export async function getSavedMonth(): Promise<number> {
  return Number(await getValue(storageKeys.CURRENT_MONTH_KEY));
}

export const saveCurrentMonth = (): void =>
  save(storageKeys.CURRENT_MONTH_KEY, String(new Date().getMonth()));
export const saveMonthlyLaunchCount = (count: string): void =>
  save(storageKeys.MONTHLY_LAUNCH_COUNT_KEY, count);
export const saveMonthlySpeedCheckCount = (count: string): void =>
  save(storageKeys.MONTHLY_SPEED_CHECK_COUNT_KEY, count);

/** Counts a completed speed check; true from the month's third one on. */
export async function isSpeedCheckEnabledForInAppRating(): Promise<boolean> {
  try {
    return (await increment(storageKeys.MONTHLY_SPEED_CHECK_COUNT_KEY)) >= 3;
  } catch {
    return false;
  }
}

async function increment(key: StorageKey): Promise<number> {
  const stored = await getValue(key);
  const count = stored ? Number(stored) + 1 : 0;
  await storeValue(key, String(count));
  return count;
}

function save(key: StorageKey, value: string): void {
  storeValue(key, value).catch(ignore);
}
