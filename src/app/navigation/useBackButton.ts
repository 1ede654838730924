import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isBrowser, isIOS } from '@/platform/operatingSystem';
import { navigationRef } from '@/services/navigation/navigationRef';
import { useBackListener } from '@/ui/navigation/useBackListener';

/** On a phone the navigation library listens to the back button itself; in a browser it doesn't know of one. */
export function useBackButton(): void {
  useBackListener(() => {
    if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
    if (!isOneWay()) navigationRef.goBack();
    return true;
  }, isBrowser);
}

/** An iPhone leads back by the header's button alone. */
const isOneWay = () =>
  isIOS && (navigationRef.getCurrentOptions() as NativeStackNavigationOptions)?.headerBackVisible === false;
