import { useEffect } from 'react';
import { hardwareBack } from '@/platform/hardwareBack';
import { isAndroid } from '@/platform/operatingSystem';

/** Takes over Android's back button for as long as the component is mounted, also under other screens. */
export function useHardwareBackPress({ onHardwareBackPress }: { onHardwareBackPress: () => unknown }): void {
  useEffect(() => {
    if (!isAndroid) return undefined;
    const act = async () => onHardwareBackPress();
    const subscription = hardwareBack.addListener(() => {
      act().catch(() => undefined);
      return true;
    });
    return () => subscription.remove();
  }, [onHardwareBackPress]);
}
