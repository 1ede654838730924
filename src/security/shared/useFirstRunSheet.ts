import { useEffect, useState } from 'react';
import { ignore } from '@/services/helpers/ignore';
import { isBoolean } from '@/services/helpers/json';
import { getJson } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';

/** A sheet that comes at each opening until it has been closed once. */
export function useFirstRunSheet(key: string): [isShown: boolean, close: () => void] {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    getJson(key, isBoolean, false).then((wasSeen) => setShown(!wasSeen), ignore);
  }, [key]);
  const close = () => {
    setShown(false);
    storeValue(key, JSON.stringify(true)).catch(ignore);
  };
  return [isShown, close];
}
