import { useCallback, useEffect, useRef } from 'react';

/**
 * For answers that may come too late: each call starts something, and its answer tells whether that is still the
 * last thing started. After the component has gone, nothing is.
 */
export function useLatest(): () => () => boolean {
  const started = useRef(0);
  useEffect(
    () => () => {
      started.current += 1;
    },
    [],
  );
  return useCallback(() => {
    started.current += 1;
    const number = started.current;
    return () => number === started.current;
  }, []);
}
