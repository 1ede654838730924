import { useEffect, useEffectEvent, useState } from 'react';

/** Counts anew each time `isRunning` turns true; drawing again doesn't restart it. */
export function useTimeout(isRunning: boolean, milliseconds: number, onTimeout: () => void): void {
  const fire = useEffectEvent(onTimeout);
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setTimeout(() => fire(), milliseconds);
    return () => clearTimeout(timer);
  }, [isRunning, milliseconds]);
}

/** Whether its caller has been shown for so long. */
export function useHasElapsed(milliseconds: number): boolean {
  const [hasElapsed, setElapsed] = useState(false);
  useTimeout(true, milliseconds, () => setElapsed(true));
  return hasElapsed;
}
