import { useEffect, useEffectEvent } from 'react';

/** Hears an event with the latest `listener` for as long as the component is mounted. */
export function useSubscription<Payload>(
  subscribe: (listener: (payload: Payload) => void) => { remove(): void } | undefined,
  listener: (payload: Payload) => unknown,
): void {
  const hear = useEffectEvent(listener);
  useEffect(() => {
    const subscription = subscribe((payload) => void hear(payload));
    return () => subscription?.remove();
  }, [subscribe]);
}
