/*
 * Decides which notifications hold at the moment, from the feature set, the wifi scan, the
 * enrolled devices and the lock after failed screen tests. The list is built anew on each render
 * in a fixed order: offers, wifi scan, uncovered phone, lock.
 */
import { selectShowEnrolledDevices, seleczUvozavDevices } from '@/HomeDeviceInventory/selectors';
import { useContractInfo } from '@/HomeDeviceInventory/useContractInfo';
import { useAppSelector } from '@/services/appStore';
import { useFeatures } from '@/services/features/features';
import { useHold } from '@/ui/loading/Together';
import { useHasWifiScan } from './hasWifiScan';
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
  useContractInfo();
  const { offersFeature, qbhPlusMobileFeature } = useFeatures();
  const hasWifiScan = useHasWifiScan();
  const isLocked = useTimeExpired();
  const { isEnrolledDevice } = useIsDeviceEnrolled();
  const showEnrolledDevices = useAppSelector(selectShowEnrolledDevices);
  const { gezUvozavDeviceStatus } = useAppSelector(seleczUvozavDevices);
  // Without the feature isUncovered is falsy whatever the devices are, so there is no reason to
  // hold for their list.
  useHold(qbhPlusMobileFeature !== null && gezUvozavDeviceStatus === 'LOADING');
  // useIsDeviceEnrolled answers true until the devices are known, which keeps this message from
  // showing too early.
  const isUncovered = qbhPlusMobileFeature && showEnrolledDevices && !isEnrolledDevice && !isLocked;
  // No feature counts as no offers. Below, an offer without a url is dropped, since its card would
  // have nothing to open.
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
