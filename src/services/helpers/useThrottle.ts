import { useCallback, useEffect, useRef } from 'react';

type Throttle = (call: () => void, interval?: number) => void;

/** Lets one call through, and drops those that follow within the interval (in milliseconds). */
export function useThrottle(): Throttle {
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const endPause = useCallback(() => {
    clearTimeout(pause.current);
    pause.current = undefined;
  }, []);
  useEffect(() => endPause, [endPause]);
  return useCallback(
    (call, interval = 200) => {
      if (pause.current !== undefined) return;
      pause.current = setTimeout(endPause, interval);
      call();
    },
    [endPause],
  );
}
