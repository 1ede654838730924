import { useEffect } from 'react';
import { hardwareBack } from '@/platform/hardwareBack';
import { isBrowser } from '@/platform/operatingSystem';
import { navigationRef } from '@/services/navigation/navigationRef';

/** On a phone the navigation library listens to the back button itself; in a browser it doesn't know of one. */
export function useBackButton(): void {
  useEffect(() => {
    if (!isBrowser) return;
    const subscription = hardwareBack.addListener(() => {
      if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
      navigationRef.goBack();
      return true;
    });
    return () => subscription.remove();
  }, []);
}
