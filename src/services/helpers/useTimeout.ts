import { useEffect, useEffectEvent, useState } from 'react';

/** Counts anew each time `isRunning` turns true or `progress` changes; drawing again doesn't restart it. */
export function useTimeout(
  isRunning: boolean,
  milliseconds: number,
  onTimeout: () => void,
  progress = 0,
): void {
  const fire = useEffectEvent(onTimeout);
  // biome-ignore lint/correctness/useExhaustiveDependencies: progress ends a silence
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setTimeout(() => fire(), milliseconds);
    return () => clearTimeout(timer);
  }, [isRunning, milliseconds, progress]);
}

/** Whether its caller has been shown for so long. */
export function useHasElapsed(milliseconds: number): boolean {
  const [hasElapsed, setElapsed] = useState(false);
  useTimeout(true, milliseconds, () => setElapsed(true));
  return hasElapsed;
}
