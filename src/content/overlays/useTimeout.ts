import { useEffect, useEffectEvent } from 'react';

/** Counts anew each time `isRunning` turns true; drawing again doesn't restart it. */
export function useTimeout(isRunning: boolean, milliseconds: number, onTimeout: () => void): void {
  const fire = useEffectEvent(onTimeout);
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setTimeout(() => fire(), milliseconds);
    return () => clearTimeout(timer);
  }, [isRunning, milliseconds]);
}
