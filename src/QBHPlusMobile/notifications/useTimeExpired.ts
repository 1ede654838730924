import { useEffect } from 'react';
import { storageKeys } from '@/config/storageKeys';
import { storeValue } from '@/services/storage/storedValues';
import { useAsyncStorage } from '@/services/storage/useAsyncStorage';

const day = 24 * 60 * 60 * 1000;

/** True for a day after the phone's screen tests have failed too often. Then they may be tried anew. */
export function useTimeExpired(): boolean {
  const [reachedAt] = useAsyncStorage(storageKeys.timeLimitReached);
  const isLocked = reachedAt !== null && Date.now() - Number(reachedAt) < day;
  const isOver = reachedAt !== null && !isLocked;
  useEffect(() => {
    if (isOver) allowTests().catch((error) => console.error(`Error running tests: ${error?.message ?? ''}`));
  }, [isOver]);
  return isLocked;
}

/** The lock goes last: while it is there, a failure is made good the next time. */
async function allowTests(): Promise<void> {
  await storeValue(storageKeys.screenTestResults, null);
  await storeValue(storageKeys.timeLimitReached, null);
}
