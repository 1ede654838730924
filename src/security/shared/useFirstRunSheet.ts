import { ignore } from '@/services/helpers/ignore';
import { useAnswer } from '@/services/helpers/useAnswer';

/** A sheet that comes at each opening until it has been closed once. */
export function useFirstRunSheet(
  wasSeen: () => Promise<boolean>,
  setSeen: (wasSeen: boolean) => Promise<void>,
): [isShown: boolean, close: () => void] {
  const [isClosed, setClosed] = useAnswer(wasSeen, true);
  const close = () => {
    setClosed(true);
    setSeen(true).catch(ignore);
  };
  return [!isClosed, close];
}
