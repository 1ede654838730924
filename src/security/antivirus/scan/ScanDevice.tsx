/*
 * Joins the device scan, its result and the shields in one screen. useScanState supplies the phase
 * and the summary, AntivirusScan shows them and asks for a start or a cancel, and FeatureSettings
 * changes the shields. Shields that are off count as issues, so a changed shield calls reload, as
 * does the issues screen through its callback. The survey is offered either when the malware count
 * drops or when the route brings a no-issue notice.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { NPSModal } from '@/NPSModal/NPSModal';
import { MalwareSDK } from '@/platform/malwareSdk';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { useAppStateAndFocused } from '@/ui/navigation/useAppStateAndFocused';
import { Container } from '@/ui/screen/Container';
import { Blurb } from '../../shared/Blurb';
import { useIgnoredMenu } from '../../shared/IgnoredMenu';
import { hasShieldPermission, SHIELD } from '../../shields';
import { deviceScan } from '../deviceScan';
import { AntivirusScan } from './AntivirusScan';
import { FeatureSettings } from './FeatureSettings';
import { useCompletedResult } from './useCompletedResult';
import { useScanState } from './useScanState';

/**
 * A check that fails counts as no access, so the user is led to the permission screen and the tap
 * is not lost in an error.
 */
const hasFileAccess = () => hasShieldPermission(SHIELD.FILE_SHIELD).catch(() => false);

export function ScanDevice({ route }: ScreenProps<'ScanDevice'>) {
  const navigation = useAppNavigation();
  const [isSurveyOffered, setSurveyOffered] = useState(false);
  const offerSurvey = () => setSurveyOffered(true);
  const { isLoading, phase, summary, reload } = useScanState(offerSurvey);
  useCompletedResult(route.params?.completedResult, offerSurvey);
  useIgnoredMenu(route.name, 'IgnoredIssuesScreen');

  const { appState, focused } = useAppStateAndFocused();
  // In the phone's settings the user may have taken a shield its permission.
  const isInFront = appState === 'active' && focused;
  // The notification is removed only once the result is in view; behind another screen or app it
  // stays until the user returns.
  const isResultSeen = isInFront && (phase === 'COMPLETE' || phase === 'DEFECT');
  useEffect(() => {
    // The async wrapper turns a synchronous throw of the native call into a rejection, so one
    // catch covers both.
    if (isResultSeen) (async () => MalwareSDK.removeScanNotification())().catch(ignore);
  }, [isResultSeen]);

  // On the first showing this does nothing, as no result has been read yet; later returns count
  // the issues again.
  const onReturn = useEffectEvent(reload);
  useEffect(() => {
    if (isInFront) onReturn();
  }, [isInFront]);

  const [scansFiles, setScansFiles] = useState(false);
  useEffect(() => {
    // A scan that was already running when the screen opened never went through `scan` below, so
    // the access is asked for here too.
    if (phase === 'SCANNING') void hasFileAccess().then(setScansFiles);
  }, [phase]);

  const navigateToStoragePermission = (onStoragePermissionUpdate: () => void) =>
    navigation.navigate('StoragePermissionView', { onStoragePermissionUpdate });

  async function scan(): Promise<void> {
    const hasAccess = await hasFileAccess();
    setScansFiles(hasAccess);
    // Without access the start is handed to the permission screen as its callback, and it doesn't
    // check the access again. The wording is corrected by the effect above once the phase is
    // SCANNING.
    if (hasAccess) deviceScan.start();
    else navigateToStoragePermission(deviceScan.start);
  }

  // The overlay and the survey also need focus, so that neither covers a screen opened from here.
  return (
    <Container>
      <AntivirusScan
        scanPhase={phase}
        scanResult={summary}
        scansFiles={scansFiles}
        startScan={scan}
        cancelScan={deviceScan.cancel}
        navigateToViewIssuesScreen={() => navigation.navigate('IssuesScreen', { updateIssueCount: reload })}
      />
      <FeatureSettings
        isInFront={isInFront}
        navigateToStoragePermission={navigateToStoragePermission}
        askForAccessibility={(onSuccess) => navigation.navigate('AdditionalPermission', { onSuccess })}
        onShieldChanged={reload}
      />
      <Blurb />
      <LoadingOverlay visible={isLoading && focused} />
      <NPSModal
        visible={isSurveyOffered && focused}
        sourceEvent="Antivirus issue resolved"
        onClose={() => setSurveyOffered(false)}
      />
    </Container>
  );
}
