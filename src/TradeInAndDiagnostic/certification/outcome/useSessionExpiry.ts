/*
 * Keeps the stored approval and its expired flag up to date for a screen. One effect brings the
 * date in from storage, the other compares it with the clock.
 */
import { useEffect, useState } from 'react';
import { storageKeys } from '@/config/storageKeys';
import { appState } from '@/platform/appState';
import { ignore } from '@/services/helpers/ignore';
import { whenAnswered } from '@/services/helpers/whenAnswered';
import { onValueStored } from '@/services/storage/storedValues';
import { retrieveExpirationDate, storeExpirationDate } from '../../approvalExpiry';

const validity = 24 * 60 * 60 * 1000;

/**
 * Sets no state itself: the new date reaches the hook through the storage listener.
 */
const resetSession = () => storeExpirationDate(new Date(Date.now() + validity)).catch(ignore);

/** The approval and whether it has run out. Where none is stored, one begins now. */
export function useSessionExpiry(): [expired: boolean, expiry: Date | undefined, reset: typeof resetSession] {
  const [expiry, setExpiry] = useState<Date>();
  const [isExpired, setIsExpired] = useState(false);

  useEffect(() => {
    // Listening starts before the read, so a date stored in the meantime isn't missed. An emptied
    // value is ignored, and the last known date stays.
    const stopListening = onValueStored(storageKeys.tradeUpExpiry, (stored) => {
      if (stored) setExpiry(new Date(stored));
    });
    const drop = whenAnswered(
      retrieveExpirationDate(),
      (stored) => (stored ? setExpiry(stored) : resetSession()),
      (error) => console.error('Could not read the expiry of the approval:', error),
    );
    return () => {
      drop();
      stopListening();
    };
  }, []);

  useEffect(() => {
    if (!expiry) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Clears the old timer first, as waking can call this while one is pending. The exact moment
    // of expiry counts as expired.
    const lookAtClock = () => {
      clearTimeout(timer);
      const remaining = expiry.getTime() - Date.now();
      setIsExpired(remaining <= 0);
      // A wait is capped at 24 hours, since setTimeout can't hold delays beyond about 24.8 days.
      // With 30 hours left it looks again after 24, then after 6.
      if (remaining > 0) timer = setTimeout(lookAtClock, Math.min(remaining, validity));
    };
    lookAtClock();
    // Timers stand still while the app sleeps.
    const waking = appState.addListener(lookAtClock);
    return () => {
      clearTimeout(timer);
      waking.remove();
    };
  }, [expiry]);

  return [isExpired, expiry, resetSession];
}
