/*
 * Reads yes-or-no flags from storage for the screens that show something just once. One inner hook
 * does the reading, and the exported hooks wrap it with a storage key and field names of their
 * own. A flag counts as not set until the read has finished.
 */
import { useEffect, useState } from 'react';
import { storageKeys } from '@/config/storageKeys';
import { getValue } from '@/services/storage/storedValues';

export const FIRST_TIME_PREF = storageKeys.contentThanksDismissed;
export const FIRST_TIME_DISCLOSURE = storageKeys.contentDisclosureDismissed;

/** Read once for a screen. The setter changes only that screen's flag: storing it is up to the screen. */
function useStoredFlag(key: string, complaint: string) {
  const [isSet, setFlag] = useState(false);
  const [isLoading, setLoading] = useState(true);
  useEffect(() => {
    // Missing text gives false and "true" gives true. Text that isn't JSON makes JSON.parse throw
    // and ends in the catch like a failed read: logged, then taken as not set, so loading still
    // finishes.
    void getValue(key)
      .then((text) => Boolean(text && JSON.parse(text)))
      .catch((error) => {
        console.error(`${complaint} ${JSON.stringify(error)}`);
        return false;
      })
      .then((stored) => {
        // A stored false is not applied, so a flag that the screen has set during the read isn't
        // undone.
        if (stored) setFlag(true);
        setLoading(false);
      });
  }, [key, complaint]);
  return { isSet, setFlag, isLoading };
}

export function useContentSdkFirstTimePrefAsyncStorage() {
  const { isSet, setFlag } = useStoredFlag(FIRST_TIME_PREF, 'Unable to fetch first time pref');
  return { isFirstTimeSentimentExpressed: isSet, setFirstTimeSentimentExpressed: setFlag };
}

export function useContentSdkFirstTimeDisclosureAsyncStorage() {
  const { isSet, setFlag, isLoading } = useStoredFlag(
    FIRST_TIME_DISCLOSURE,
    'Unable to fetch first time disclosure',
  );
  return {
    isFirstTimeThirdPartyDisclosureShown: isSet,
    setFirstTimeThirdPartyDisclosureShown: setFlag,
    isLoading,
  };
}
