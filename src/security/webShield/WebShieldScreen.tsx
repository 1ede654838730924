/*
 * Joins the state of the web shield to its view and to analytics, and lays the first-run sheet
 * over it until that has been closed. The hook owns the state and the switching; connecting and
 * disconnecting are the same toggle and differ only in the event that is tracked.
 */
import { useEffect } from 'react';
import { storageKeys } from '@/config/storageKeys';
import { ProtectionReport } from '@/platform/protectionReport';
import { analytics } from '@/services/analytics/analytics';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { getFlag } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';
import { StatusContainer } from '../shared/StatusContainer';
import { useFirstRunSheet } from '../shared/useFirstRunSheet';
import { useWebShield } from './useWebShield';
import { WebShieldGetStartedAlert } from './WebShieldGetStartedAlert';
import { WebShieldView } from './WebShieldView';

const ConnectButtonTapEvent: AnalyticsEvent = { name: 'Web shield connect button tapped' };
const disconnectButtonTapEvent: AnalyticsEvent = { name: 'Web shield disconnect button tapped' };

const wasSheetSeen = () => getFlag(storageKeys.webShieldPopupShown);
/**
 * Stored as the JSON text "true", to be read back by getFlag.
 */
const setSheetSeen = (wasSeen: boolean) =>
  storeValue(storageKeys.webShieldPopupShown, JSON.stringify(wasSeen));

export function WebShieldScreen() {
  // Both exits of the sheet get the same close function, so either one marks it as seen.
  const [isSheetShown, onPopUpSeenViewed] = useFirstRunSheet(wasSheetSeen, setSheetSeen);
  // Sent once per mount. The void keeps the promise from being returned to React, which takes an
  // effect's result for its cleanup.
  useEffect(() => void ProtectionReport.sendWebShieldProtectionReport(), []);
  const { scanState, toggle } = useWebShield();
  // Makes a handler for one event. The event counts the tap and not its outcome: it is also
  // tracked when toggle ignores a tap that follows too soon.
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
