import { useCallback, useEffect, useState } from 'react';
import { askAfter } from '@/services/helpers/whenAnswered';

type Pending = { type: 'InProgress' } | { type: 'Failure' };

export const inProgress = { type: 'InProgress' } as const;

const LOAD_DELAY = 500;

/** A refresh operation, which changes only with `load`, and the outcome of its latest run. */
export function useLoader<State>(
  load: () => Promise<State>,
  shouldDelay: boolean,
): [refresh: () => void, state: State | Pending] {
  const [run, setRun] = useState<{ load: typeof load }>();
  const [latest, setLatest] = useState<{ run: object; outcome: State | Pending }>();
  useEffect(() => {
    if (!run) return undefined;
    const end = (outcome: State | Pending) => setLatest({ run, outcome });
    // A screen that is gone within the delay loads nothing any more: its user may have signed out.
    return askAfter(shouldDelay ? LOAD_DELAY : 0, run.load, end, () => end({ type: 'Failure' }));
  }, [run, shouldDelay]);

  // What was loaded for something else, such as another device, says nothing about this.
  const isCurrent = run?.load === load && latest?.run === run;
  return [useCallback(() => setRun({ load }), [load]), isCurrent ? latest.outcome : inProgress];
}
