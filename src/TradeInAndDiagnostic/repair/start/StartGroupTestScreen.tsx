/*
 * Starts the tests of one diagnostic group and leads on to the submission of their results. The
 * group comes from the route and is used for the events, the run and the next screen alike. A
 * press on the view's button tracks the start, awaits the runner and navigates only if the run was
 * completed.
 */
import { useEffect } from 'react';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { showGeneralAlert } from '@/ui/alerts/showGeneralAlert';
import { runGroupTestsFor } from '../../runner/groupRunner';
import { createHardwareTestTheme, endTestsText } from '../../runner/testThemes';
import { DeviceIssueCategorySelectedEvent, DiagnosticsTestsStartedEvent } from '../repairEvents';
import { DiagnosticGroupStartView } from './DiagnosticGroupStartView';

const testTheme = createHardwareTestTheme(
  endTestsText,
  localize('LABEL')(
    'If you cancel the {testName} Test, it will be marked as skipped. Are you sure you want to skip the test?',
  ),
);

export function StartGroupTestScreen({ route }: ScreenProps<'StartGroupTestScreen'>) {
  const { diagnosticGroup } = route.params;
  const navigation = useAppNavigation();
  // Tracked from an effect so that re-renders do not count as new selections; only another group
  // does.
  useEffect(() => {
    analytics.trackEvent(DeviceIssueCategorySelectedEvent({ hardwareTestGroup: diagnosticGroup }));
  }, [diagnosticGroup]);

  // The way to the summary leads over the submission, which makes room for it.
  const navigateToGroupTestSummaryScreen = () =>
    navigation.navigate('GroupTestSummarySubmissionScreen', { diagnosticGroup });

  const [startTests] = useBusyAction(async () => {
    // Sent before the run, so a run that is broken off still counts as started.
    analytics.trackEvent(DiagnosticsTestsStartedEvent({ hardwareTestGroup: diagnosticGroup }));
    const isCompleted = await runGroupTestsFor(diagnosticGroup, testTheme);
    // After an incomplete run the user stays here and can press start again.
    if (isCompleted) navigateToGroupTestSummaryScreen();
  }, showGeneralAlert);

  return <DiagnosticGroupStartView diagnosticGroup={diagnosticGroup} onStartPressed={startTests} />;
}
