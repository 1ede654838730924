import { useEffect } from 'react';
import { storageKeys } from '@/config/storageKeys';
import { ProtectionReport } from '@/platform/protectionReport';
import { analytics } from '@/services/analytics/analytics';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { StatusContainer } from '../shared/StatusContainer';
import { useFirstRunSheet } from '../shared/useFirstRunSheet';
import { useWebShield } from './useWebShield';
import { WebShieldGetStartedAlert } from './WebShieldGetStartedAlert';
import { WebShieldView } from './WebShieldView';

const ConnectButtonTapEvent: AnalyticsEvent = { name: 'Web shield connect button tapped' };
const disconnectButtonTapEvent: AnalyticsEvent = { name: 'Web shield disconnect button tapped' };

export function WebShieldScreen() {
  const [isSheetShown, onPopUpSeenViewed] = useFirstRunSheet(storageKeys.webShieldPopupShown);
  useEffect(() => void ProtectionReport.sendWebShieldProtectionReport(), []);
  const { scanState, toggle } = useWebShield();
  const toggleAs = (event: AnalyticsEvent) => () => {
    toggle();
    analytics.trackEvent(event);
  };
  return (
    <StatusContainer>
      <WebShieldView
        scanState={scanState}
        onConnectClickCallback={toggleAs(ConnectButtonTapEvent)}
        onDisconnectClickCallback={toggleAs(disconnectButtonTapEvent)}
      />
      {isSheetShown && (
        <WebShieldGetStartedAlert onLetsGoClick={onPopUpSeenViewed} onDismiss={onPopUpSeenViewed} />
      )}
    </StatusContainer>
  );
}
