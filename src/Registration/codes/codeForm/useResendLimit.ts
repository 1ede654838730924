import { useState } from 'react';
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';

const MOST_RESENDS = 2;
/** From the answer until the next code can be asked for, in milliseconds. */
const PAUSE = 4000;

/** Lets a user ask for two more codes, one after the other. */
export function useResendLimit(send: () => Promise<{ counts: boolean }>) {
  const [count, setCount] = useState(0);
  const [isLocked, setLocked] = useState(false);
  const [resend, isBusy] = useBusyAction(async () => {
    setLocked(true);
    const { counts } = await send();
    const unlock = () => {
      setLocked(false);
      if (counts) setCount(count + 1);
    };
    if (counts) setTimeout(unlock, PAUSE);
    else unlock();
  }, ignore);
  return { resend, isUsedUp: count >= MOST_RESENDS, isLocked, isBusy };
}
