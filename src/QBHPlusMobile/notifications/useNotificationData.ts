import { useAppSelector } from '@/services/appStore';
import { useFeatures } from '@/services/features/features';
import {
  failedDiagnosticsNotification,
  type HomeNotification,
  notCoveredNotification,
  upsellNotification,
  wifiScanNotification,
} from './homeNotifications';
import { useIsDeviceEnrolled } from './useIsDeviceEnrolled';
import { useTimeExpired } from './useTimeExpired';

/** What there is to tell, in the order of display. */
export function useNotificationData(): { notifications: HomeNotification[] } {
  const { offersFeature, qbhPlusMobileFeature } = useFeatures();
  const hasWifiScan = useHasWifiScan();
  const { isEnrolledDevice } = useIsDeviceEnrolled();
  const isLocked = useTimeExpired();
  const showEnrolledDevices = useAppSelector(
    ({ homeDeviceInventory }) => homeDeviceInventory.userData.showEnrolledDevices,
  );
  const isUncovered = qbhPlusMobileFeature && showEnrolledDevices && !isEnrolledDevice && !isLocked;
  const offers = offersFeature?.offers ?? [];
  return {
    notifications: [
      ...offers.flatMap(({ url }) => (url ? [upsellNotification(url)] : [])),
      ...(hasWifiScan ? [wifiScanNotification] : []),
      ...(isUncovered ? [notCoveredNotification] : []),
      ...(isLocked ? [failedDiagnosticsNotification] : []),
    ],
  };
}

/** The app itself keeps the list of the home's devices. */
export function useHasWifiScan(): boolean {
  const { homeFeature, deviceInventoryFeature } = useFeatures();
  return homeFeature !== null && deviceInventoryFeature?.type === 'NATIVE';
}
