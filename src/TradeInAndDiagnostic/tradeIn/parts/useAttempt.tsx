import { useState } from 'react';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { ServerErrorAlert } from './alerts';

/** Runs one action of a screen at a time. `alert`, which the screen draws, tells when one has failed. */
export function useAttempt<Name extends string = string>() {
  const [latest, setLatest] = useState<Name>();
  const [hasFailed, setFailed] = useState(false);
  const [attempt, isBusy] = useBusyAction(
    (name: Name, action: () => Promise<void>) => {
      setLatest(name);
      return action();
    },
    () => setFailed(true),
  );
  return {
    attempt,
    running: isBusy ? latest : undefined,
    alert: <ServerErrorAlert isVisible={hasFailed} onHide={() => setFailed(false)} />,
  };
}
