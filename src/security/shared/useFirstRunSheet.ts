import { useEffect, useState } from 'react';
import { ignore } from '@/services/helpers/ignore';

/** A sheet that comes at each opening until it has been closed once. */
export function useFirstRunSheet(
  wasSeen: () => Promise<boolean>,
  setSeen: (wasSeen: boolean) => Promise<void>,
): [isShown: boolean, close: () => void] {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    wasSeen().then((answer) => setShown(!answer), ignore);
  }, [wasSeen]);
  const close = () => {
    setShown(false);
    setSeen(true).catch(ignore);
  };
  return [isShown, close];
}
