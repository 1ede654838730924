import { useEffect, useEffectEvent } from 'react';
import { hardwareBack } from '@/platform/hardwareBack';

/** While something is open, the back button closes it; without `onDismiss` the press goes on to the screen. */
export function useDismissByBack(isOpen: boolean, onDismiss?: () => void): void {
  const onBack = useEffectEvent(() => {
    onDismiss?.();
    return onDismiss !== undefined;
  });
  useEffect(() => {
    if (!isOpen) return;
    const listener = hardwareBack.addListener(() => onBack());
    return () => listener.remove();
  }, [isOpen]);
}
