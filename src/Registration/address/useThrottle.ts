import { useCallback, useRef } from 'react';

type Throttle = (call: () => void, interval?: number) => void;

/** Lets one call through, and drops those that follow within the interval (in milliseconds). */
export function useThrottle(): Throttle {
  const isPausing = useRef(false);
  return useCallback((call, interval = 200) => {
    if (isPausing.current) return;
    isPausing.current = true;
    setTimeout(() => {
      isPausing.current = false;
    }, interval);
    call();
  }, []);
}
