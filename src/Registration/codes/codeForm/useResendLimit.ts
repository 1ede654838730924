import { useState } from 'react';

const MOST_RESENDS = 2;
/** From the answer until the next code can be asked for, in milliseconds. */
const PAUSE = 4000;

/** Lets a user ask for two more codes, one after the other. */
export function useResendLimit() {
  const [count, setCount] = useState(0);
  const [isLocked, setLocked] = useState(false);
  const [isBusy, setBusy] = useState(false);

  return {
    isUsedUp: count >= MOST_RESENDS,
    isLocked,
    isBusy,
    async run<Outcome extends { counts: boolean }>(send: () => Promise<Outcome>): Promise<Outcome> {
      setLocked(true);
      setBusy(true);
      const outcome = await send();
      setBusy(false);
      const unlock = () => {
        setLocked(false);
        if (outcome.counts) setCount(count + 1);
      };
      if (outcome.counts) setTimeout(unlock, PAUSE);
      else unlock();
      return outcome;
    },
  };
}
