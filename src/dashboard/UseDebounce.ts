import { useEffect, useRef } from 'react';

/** The first call runs at once; further ones count only when the interval (in milliseconds) is over. */
function useThrottle(action: () => void, interval: number): () => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      timer.current = undefined;
    },
    [],
  );
  return () => {
    if (timer.current !== undefined) return;
    timer.current = setTimeout(() => {
      timer.current = undefined;
    }, interval);
    action();
  };
}

export { useThrottle as UseDebounce };
