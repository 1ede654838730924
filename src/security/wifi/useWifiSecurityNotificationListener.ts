import { linkPaths } from '@/config/linkPaths';
import { appState } from '@/platform/appState';
import { analytics } from '@/services/analytics/analytics';
import { wifiNoticeResult } from '../noticeLinks';
import { linkTo, openToolsLink } from '../shared/openToolsLink';
import { useSubscription } from '../shared/useSubscription';
import { AutoScanIssueFound, addWifiSecurityAutoScanCompletesListener } from './wifiSdk';
import { UnsecureWiFiNotificationTappedEvent } from './wifiSecurityEvents';

/** Opens what a scan in the background has found, when the user taps its notice. */
export function useWifiSecurityNotificationListener(): void {
  useSubscription(addWifiSecurityAutoScanCompletesListener, ({ NotificationType, NotificationResult }) => {
    function open() {
      if (!NotificationType || NotificationType !== AutoScanIssueFound) return openToolsLink('');
      const result = encodeURIComponent(JSON.stringify(NotificationResult));
      wifiNoticeResult.expect(result);
      analytics.trackEvent(UnsecureWiFiNotificationTappedEvent());
      openToolsLink(linkTo(linkPaths.wifiSecurityResult + result));
    }
    setTimeout(open, appState.current() === 'background' ? 100 : 2000);
  });
}
