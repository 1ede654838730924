import { useCallback, useEffect, useRef, useState } from 'react';

type Pending = { type: 'InProgress' } | { type: 'Failure' };

export const inProgress = { type: 'InProgress' } as const;

const LOAD_DELAY = 500;

/** A refresh operation, which changes only with `load` or the delay, and the outcome of its latest run. */
export function useLoader<State>(
  load: () => Promise<State>,
  shouldDelay: boolean,
): [refresh: () => void, state: State | Pending] {
  const [latest, setLatest] = useState<{ load: unknown; outcome: State | Pending }>({
    load,
    outcome: inProgress,
  });
  const latestRun = useRef(0);

  const refresh = useCallback(() => {
    latestRun.current += 1;
    const run = latestRun.current;
    const isLatest = () => run === latestRun.current;
    const setState = (outcome: State | Pending) => setLatest({ load, outcome });
    const start = async () => {
      if (!isLatest()) return;
      const outcome = await load().catch((): Pending => ({ type: 'Failure' }));
      if (isLatest()) setState(outcome);
    };
    setState(inProgress);
    if (shouldDelay) setTimeout(start, LOAD_DELAY);
    else void start();
  }, [load, shouldDelay]);

  // A screen that is gone within the delay loads nothing any more: its user may have signed out.
  useEffect(
    () => () => {
      latestRun.current += 1;
    },
    [],
  );

  // What was loaded for something else, such as another device, says nothing about this.
  return [refresh, latest.load === load ? latest.outcome : inProgress];
}
