import { deviceInfo } from '@/platform/deviceInfo';
import { isIOS } from '@/platform/operatingSystem';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';

export const isIPad = (): boolean => isIOS && deviceInfo.isTablet();

/** Where a device goes once its Find My is known to be off. */
export function openOutcome(navigation: AppNavigation): void {
  if (isIPad()) navigation.navigate('IPadRejectionScreen');
  else navigation.navigate('CongratulationsScreen', { showCongratulationsSplash: true });
}
