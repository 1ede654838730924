/*
 * Runs the network checks for one open screen and returns their status with the actions check and
 * trust. A NetworkChecker reports changes into React state; timers, SDK events, focus and a tapped
 * notice decide when it checks. The SDK's network callback is shared through a module-wide count
 * of open screens.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { isAndroid } from '@/platform/operatingSystem';
import { AvastWifiSecuritySdk as sdk } from '@/platform/wifiSecurity';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { parseJson } from '@/services/helpers/json';
import { useSubscription } from '@/services/helpers/useSubscription';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { decoded, wifiNoticeResult } from '../../noticeLinks';
import { tellFailure } from '../../shared/tellFailure';
import { addNetworkListener, addScanningListener, isWifiScanResult } from '../wifiSdk';
import { TrustThisNetworkTappedEvent } from '../wifiSecurityEvents';
import { NetworkChecker } from './NetworkChecker';
import { firstStatus } from './scanStatus';

const startDelay = 2000;
/** Both tabs may have the screen open; the SDK has one callback for them. */
let openScreens = 0;

/** Checks the network at each change, and on Android each time the screen comes to the front. */
export function useNetworkScan(noticedResult: string | undefined) {
  const navigation = useAppNavigation();
  const [status, setStatus] = useState(firstStatus);
  // The initializer runs once, so one checker serves the screen for its whole life. It reports
  // partial changes: one that holds only scanState keeps the last wifiSSID and issues.
  const [checker] = useState(
    () => new NetworkChecker((change) => setStatus((last) => ({ ...last, ...change }))),
  );
  const [isStarted, setStarted] = useState(false);

  useEffect(() => {
    openScreens++;
    const hearChanges = async () => {
      await checker.startSdk().catch(ignore);
      // Reached even if the start has failed. The count is read again after the wait, since the
      // last screen may have closed meanwhile.
      if (openScreens > 0) await sdk.registerNetworkCallback();
    };
    hearChanges().catch(ignore);
    const timer = setTimeout(() => {
      setStarted(true);
      if (!isAndroid) checker.check();
    }, startDelay);
    return () => {
      clearTimeout(timer);
      checker.stop();
      // With two screens open the count falls from 2 to 1 and the callback stays registered.
      if (--openScreens === 0 && isAndroid) (async () => sdk.unRegisterNetworkCallback())().catch(ignore);
    };
  }, [checker]);
  useSubscription(addScanningListener, (result) => checker.onResultHandle(result));
  // On iOS, changes during the start delay are skipped, as the timer's check follows anyway.
  useSubscription(addNetworkListener, () => (isAndroid || isStarted) && checker.check());

  useEffect(() => {
    if (!isAndroid || !noticedResult) return;
    // Both copies are dropped before use; the cleared param reruns this effect, which then returns
    // early.
    wifiNoticeResult.forget();
    navigation.setParams({ SecurityScanResult: undefined });
    checker.takeFromNotice(parseJson(decoded(noticedResult), isWifiScanResult, undefined));
    checker.check();
  }, [checker, navigation, noticedResult]);

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isAndroid && isFocused) checker.check();
  }, [checker, isFocused]);

  async function trust(ssid: string): Promise<void> {
    // A failed save throws here, so no event is sent and the state stays as it was.
    await sdk.saveWhitelistedSSID(ssid);
    analytics.trackEvent(TrustThisNetworkTappedEvent(ssid));
    // The phone may have changed its network while the question was open.
    if (!(await sdk.isWhitelistedNetwork())) return;
    checker.stop();
    setStatus((last) => ({ ...last, scanState: 'IS_TRUSTED' }));
  }

  return {
    ...status,
    isStarted,
    check: () => checker.check(),
    trust: (ssid: string) => void trust(ssid).catch(tellFailure),
  };
}
