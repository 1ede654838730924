import { useThrottle } from '@/services/helpers/useThrottle';

/** The first call runs at once; further ones count only when the interval (in milliseconds) is over. */
export function useDebounce(action: () => void, interval: number): () => void {
  const throttle = useThrottle();
  return () => throttle(action, interval);
}

/** @offered The name that it is also known by; a hook is called by its `use…` name. */
export { useDebounce as UseDebounce };
