/*
 * Turns the tap on a background scan's notice into a link to the scan screen. The scan's result
 * travels inside the link, and is also announced to wifiNoticeResult beforehand. Opening is handed
 * to afterWaking.
 */
import { wifiSecurityResultPath } from '@/config/linkPaths';
import { analytics } from '@/services/analytics/analytics';
import { useSubscription } from '@/services/helpers/useSubscription';
import { afterWaking } from '@/services/navigation/afterWaking';
import { wifiNoticeResult } from '../noticeLinks';
import { linkTo, openToolsLink } from '../shared/openToolsLink';
import { AutoScanIssueFound, addWifiSecurityAutoScanCompletesListener } from './wifiSdk';
import { UnsecureWiFiNotificationTappedEvent } from './wifiSecurityEvents';

/** Opens what a scan in the background has found, when the user taps its notice. */
export function useWifiSecurityNotificationListener(): void {
  useSubscription(addWifiSecurityAutoScanCompletesListener, ({ NotificationType, NotificationResult }) => {
    function open() {
      // A notice of another type, or of none, announces no result and tracks no event.
      if (!NotificationType || NotificationType !== AutoScanIssueFound) return openToolsLink('');
      const result = encodeURIComponent(JSON.stringify(NotificationResult));
      // Must come before the link opens: the scan screen shows only a result that was announced.
      wifiNoticeResult.expect(result);
      analytics.trackEvent(UnsecureWiFiNotificationTappedEvent());
      openToolsLink(linkTo(wifiSecurityResultPath + result));
    }
    afterWaking(open);
  });
}
