import { isBrowser } from '@/platform/operatingSystem';
import { navigationRef } from '@/services/navigation/navigationRef';
import { useBackListener } from '@/ui/navigation/useBackListener';

/** On a phone the navigation library listens to the back button itself; in a browser it doesn't know of one. */
export function useBackButton(): void {
  useBackListener(() => {
    if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
    navigationRef.goBack();
    return true;
  }, isBrowser);
}
