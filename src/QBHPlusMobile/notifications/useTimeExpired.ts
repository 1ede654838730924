import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { storageKeys } from '@/config/storageKeys';
import { ageOf } from '@/services/helpers/ageOf';
import { getValue, onValueStored, storeValue } from '@/services/storage/storedValues';
import { useHold } from '@/ui/loading/Together';

const day = 24 * 60 * 60 * 1000;

/**
 * True for a day after the phone's screen tests have failed too often. Then they may be tried anew.
 * It looks when the screen gets the focus, and whenever the lock is written or removed.
 */
export function useTimeExpired(): boolean {
  const [isLocked, setLocked] = useState<boolean>();
  useHold(isLocked === undefined);
  useFocusEffect(
    useCallback(() => {
      const check = () => {
        checkLock().then(setLocked, (error) => console.error(`Error running tests: ${error?.message ?? ''}`));
      };
      check();
      return onValueStored(storageKeys.timeLimitReached, check);
    }, []),
  );
  return isLocked === true;
}

/** Clears a lock that is over, or whose time can't be read. */
async function checkLock(): Promise<boolean> {
  const reachedAt = await getValue(storageKeys.timeLimitReached);
  if (reachedAt === null) return false;
  if (ageOf(Number(reachedAt)) < day) return true;
  // The lock goes last: while it is there, a failure is made good the next time.
  await storeValue(storageKeys.screenTestResults, null);
  await storeValue(storageKeys.timeLimitReached, null);
  return false;
}
