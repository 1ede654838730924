import { useEffect, useEffectEvent } from 'react';
import { hardwareBack } from '@/platform/hardwareBack';

/**
 * Hears Android's back button; true keeps the press, false hands it on. Whoever became active last is asked first,
 * and a new `onBack` doesn't change that order.
 */
export function useBackListener(onBack: () => boolean, isActive = true): void {
  const ask = useEffectEvent(onBack);
  useEffect(() => {
    if (!isActive) return;
    const listener = hardwareBack.addListener(() => ask());
    return () => listener.remove();
  }, [isActive]);
}
