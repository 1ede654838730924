/*
 * Draws the scan panel for the phase that the parent hands in: the dial, a heading, a status line
 * and the buttons. It keeps no phase of its own: taps go to analytics and out through the
 * callbacks, and the panel changes when the parent passes new props. The running counts are the
 * exception, as the progress line takes them straight from the engine's events.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { useSubscription } from '@/services/helpers/useSubscription';
import { Announced } from '@/ui/accessibility/Announced';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Title2, Title3 } from '@/ui/text/typography';
import { styled } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ReScanDeviceTappedEvent, ScanDeviceTappedEvent, ViewIssueTappedEvent } from '../antivirusEvents';
import { issuesDetected } from '../issuesDetected';
import { addScanningListener } from '../sdkEvents';
import { ScanDial } from './ScanDial';
import type { SCAN_STATE, ScanSummary } from './scanSummary';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

/**
 * Each phase names two theme keys, first that of the shield and rings, then that of the turning
 * segments. The colours themselves are known only inside the component, from the theme, and `as
 * const` keeps the names literal so that they can index `colors`.
 */
const dialColors = {
  READY: ['scanDialColor', 'initialProgressColor'],
  SCANNING: ['scanDialColor', 'scanningProgressColor'],
  COMPLETE: ['completeStrokeColor', 'completeProgressColor'],
  DEFECT: ['defetecteStrokeColor', 'defetecteProgressColor'],
} as const;

interface AntivirusScanProps {
  scanPhase: SCAN_STATE;
  scanResult: ScanSummary;
  scansFiles: boolean;
  /**
   * The phase need not change at once: the screen may ask for file access before a scan begins.
   */
  startScan: () => void;
  cancelScan: () => void;
  navigateToViewIssuesScreen: () => void;
}

export function AntivirusScan({ scanPhase, scanResult, scansFiles, ...actions }: AntivirusScanProps) {
  const { colors } = useTheme();
  const { detectedIssue, issuesList, totalFilesScanned } = scanResult;
  // The whole table is built on each render before one entry is picked, so issuesDetected runs in
  // the other phases too, also with a count of 0.
  const [heading, color] = {
    READY: [title('Scan Your Device'), colors.defaultTextColor],
    SCANNING: [title('Scanning...'), colors.defaultTextColor],
    COMPLETE: [title('No Issues Detected'), colors.completeStrokeColor],
    DEFECT: [issuesDetected(detectedIssue), colors.defetecteStrokeColor],
  }[scanPhase];
  const [ring, segment] = dialColors[scanPhase];
  // Both outcomes count as finished: they share the total line, the Rescan wording and the rescan
  // event.
  const isScanFinished = scanPhase === 'COMPLETE' || scanPhase === 'DEFECT';

  const scan = () => {
    analytics.trackEvent(isScanFinished ? ReScanDeviceTappedEvent() : ScanDeviceTappedEvent());
    actions.startScan();
  };
  // The event carries the count and the names from the summary on screen, so what is reported
  // matches what the user was shown.
  const viewIssues = () => {
    actions.navigateToViewIssuesScreen();
    analytics.trackEvent(ViewIssueTappedEvent(detectedIssue, issuesList));
  };
  // Only YES carries a handler. NO leaves the scan running, since nothing is cancelled before the
  // answer.
  const askToCancel = () =>
    showBlockingAlert(
      title('Cancel Scan'),
      label('Are you sure you would like to cancel the device scan?'),
      { text: button('NO'), style: 'cancel' },
      { text: button('YES'), onPress: actions.cancelScan },
    );

  return (
    <View style={styles.column}>
      <ScanDial
        scanning={scanPhase === 'SCANNING'}
        strokeColor={colors[ring]}
        progressColor={colors[segment]}
        bugColor={colors.backgroundColor}
      />
      <Announced as={Title2} accessibilityRole="header" style={[styles.title, { color }]}>
        {heading}
      </Announced>
      {scanPhase === 'READY' && <Line>{label('Tap the button below to scan for hidden threats')}</Line>}
      {scanPhase === 'SCANNING' && <Progress lastTotal={totalFilesScanned} scansFiles={scansFiles} />}
      {isScanFinished && <Line>{totalFilesScanned + label(' items scanned')}</Line>}
      <View style={styles.buttons}>
        {scanPhase === 'DEFECT' && <DarkButton title={button('View Issues')} onPress={viewIssues} />}
        {scanPhase === 'SCANNING' ? (
          <DarkButton secondary title={button('Cancel')} onPress={askToCancel} />
        ) : (
          <DarkButton
            secondary={scanPhase === 'DEFECT'}
            title={isScanFinished ? button('Rescan Device') : button('Scan Device')}
            onPress={scan}
          />
        )}
      </View>
    </View>
  );
}

/** The only part that is drawn again while a scan runs. */
function Progress({ lastTotal, scansFiles }: { lastTotal: number; scansFiles: boolean }) {
  // Until the first event comes, the line reads 0 of the total in the last summary, for example 0
  // of 120. The prop is only the starting value: later changes to it don't reach the state. A new
  // scan starts from 0 again because this part is mounted only during SCANNING.
  const [{ scannedItem, totalItem }, setProgress] = useState({ scannedItem: 0, totalItem: lastTotal });
  // Each payload replaces the state whole, so it has to carry both numbers; nothing is added up
  // here.
  useSubscription(addScanningListener, setProgress);
  const kinds = scansFiles ? label(' files and applications') : label(' applications');
  return <Line>{scannedItem + label(' of ') + totalItem + kinds}</Line>;
}

const Line = styled(Title3, { fontWeight: 'normal', textAlign: 'center', marginTop: 8 });

const styles = StyleSheet.create({
  column: { alignItems: 'center', marginHorizontal: 16 },
  title: { textAlign: 'center' },
  buttons: { width: 300, maxWidth: '100%', marginTop: 12 },
});
