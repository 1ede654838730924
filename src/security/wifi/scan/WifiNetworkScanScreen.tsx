/*
 * Shows the outcome of the network scan and connects it with navigation. The state and the actions
 * check and trust come from useNetworkScan; this component only chooses views by scanState. FAILED
 * replaces the scan view by an error with a retry, and DEFECT adds the list of issues below the
 * scan view. On iOS a first-run sheet can lie over all of this.
 */
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useBackAction } from '@/ui/navigation/useBackAction';
import { ErrorView } from '@/ui/screen/ErrorView';
import { FlatListDivider } from '@/ui/text/FlatListDivider';
import { VerticalSpace } from '@/ui/text/VerticalSpace';
import { ListHeading } from '../../shared/CardList';
import { useIgnoredMenu } from '../../shared/IgnoredMenu';
import { StatusContainer } from '../../shared/StatusContainer';
import { useFirstRunSheet } from '../../shared/useFirstRunSheet';
import { WifiSecurityPersistence } from '../WifiSecurityPersistence';
import { ViewTrustedNetworksTappedEvent } from '../wifiSecurityEvents';
import { NetworkIssue } from './NetworkIssue';
import { ScanView } from './ScanView';
import { useNetworkScan } from './useNetworkScan';
import { WiFiSecurityOnboarding } from './WiFiSecurityOnboarding';

export function WifiNetworkScanScreen({ route }: ScreenProps<'WifiNetworkScanScreen'>) {
  const navigation = useAppNavigation();
  // The route's param carries the result of a tapped notice. The hook clears it on Android once it
  // is taken, so it can change while the screen stays open.
  const { scanState, wifiSSID, issues, isStarted, check, trust } = useNetworkScan(
    route.params?.SecurityScanResult,
  );
  // Called on both platforms, since a hook can't be conditional; isIOS is tested only where the
  // sheet is rendered.
  const [isSheetShown, closeSheet] = useFirstRunSheet(
    WifiSecurityPersistence.isWifiSecurityOnboardingShown,
    WifiSecurityPersistence.setWifiSecurityOnboardingShown,
  );
  useIgnoredMenu(route.name, 'TrustedNetworksScreen');

  const onBackPressed = () => {
    // The opener's callback is optional and runs before this screen leaves the stack.
    route.params?.onBackFromWifiSecurityOrSpeedCheckScreen?.();
    navigation.goBack();
  };
  // The second handler does nothing until isStarted turns true, about two seconds after mounting;
  // the first one works from the beginning.
  useBackAction(onBackPressed, isStarted ? onBackPressed : ignore);

  const viewTrustedNetworks = () => {
    analytics.trackEvent(ViewTrustedNetworksTappedEvent('Trusted Screen'));
    navigation.navigate('TrustedNetworksScreen');
  };

  // Worked out in every state but shown for DEFECT only, where two issues give "2 Network issues".
  const issuesHeading = localize('LABEL')('{{count}} Network issues', { count: issues.length });
  return (
    <StatusContainer>
      {scanState === 'FAILED' ? (
        <ErrorView retryAction={check} />
      ) : (
        <ScanView
          scanState={scanState}
          wifiSSID={wifiSSID}
          onTrustWifiNetwork={trust}
          onViewTrustedWifiNetworks={viewTrustedNetworks}
        />
      )}
      {scanState === 'DEFECT' && (
        <>
          <VerticalSpace height={16} />
          <FlatListDivider margin={0} />
          <ListHeading accessibilityRole="header">{issuesHeading}</ListHeading>
          <NetworkIssue
            issues={issues}
            learnMoreCallback={(securityName) =>
              navigation.navigate('CyberAttackDetailsScreen', { securityName })
            }
          />
        </>
      )}
      {isIOS && isSheetShown && <WiFiSecurityOnboarding onLetsGoButtonClick={closeSheet} />}
    </StatusContainer>
  );
}
