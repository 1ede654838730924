import { useContractInfo } from '@/HomeDeviceInventory/useContractInfo';
import { useFeatures } from '@/services/features/features';
import { useInPlace } from '@/ui/loading/Together';
import { useHasWifiScan } from './hasWifiScan';
import {
  failedDiagnosticsNotification,
  type HomeNotification,
  notCoveredNotification,
  upsellNotification,
  wifiScanNotification,
} from './homeNotifications';
import { useIsPhoneUncovered } from './useIsPhoneUncovered';
import { useTimeExpired } from './useTimeExpired';

/** What there is to tell, in the order of display. */
export function useNotificationData(): { notifications: HomeNotification[] } {
  useContractInfo();
  const { offersFeature, qbhPlusMobileFeature } = useFeatures();
  const hasWifiScan = useHasWifiScan();
  const isLocked = useTimeExpired();
  const isPhoneUncovered = useIsPhoneUncovered();
  const isUncovered = useInPlace(qbhPlusMobileFeature ? isPhoneUncovered : false) && !isLocked;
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
