/*
 * Lets the user choose the issue to diagnose; a pressed group opens `StartGroupTestScreen`. The
 * passed groups come from storage through `useReadOnFocus`, so that a group passed in the meantime
 * has moved when the user returns. A build without hardware tests shows a message that points to a
 * store instead.
 */
import type { ComponentProps } from 'react';
import { localize } from '@/localization/localize';
import { isHardwareTestsAvailable } from '@/platform/hardwareTests/available';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useReadOnFocus } from '@/ui/navigation/useReadOnFocus';
import { Body } from '@/ui/text/typography';
import { FlowBody } from '../../parts/FlowBody';
import { NoTests } from '../../parts/NoTests';
import { type DiagnosticGroup, TestResult } from '../../runner/testRun';
import { getPersistedDiagnosticGroupByState } from '../../runner/testRunStorage';
import { DeviceIssuesCardGroupView } from './DeviceIssuesCardGroupView';

const heading = localize('TITLE')('What issue is your device experiencing?');
const explanation = localize('LABEL')(
  "Select the issue you're experiencing, and we'll guide you through some quick diagnostic tests to determine the best repair or replacement options for you.",
);
const seeStore = localize('LABEL')('Check with a store representative to file a claim.');

/**
 * Declared outside the component, so the hook gets the same function on each render.
 */
const readPassedGroups = () => getPersistedDiagnosticGroupByState(TestResult.PASSED);

export function DeviceIssuesScreen() {
  const navigation = useAppNavigation();
  // Until there is a result, no group counts as passed and all of them can be pressed.
  const passedGroups = useReadOnFocus(readPassedGroups) ?? [];
  const open = (diagnosticGroup: DiagnosticGroup) =>
    navigation.navigate('StartGroupTestScreen', { diagnosticGroup });
  // Stands after the hooks, since React needs the same hooks to run on every render.
  if (!isHardwareTestsAvailable()) return <NoTests text={seeStore} />;
  return <DeviceIssuesView passedGroups={passedGroups} onGroupPress={open} />;
}

const DeviceIssuesView = (cards: ComponentProps<typeof DeviceIssuesCardGroupView>) => (
  <FlowBody heading={heading}>
    <Body>{explanation}</Body>
    <DeviceIssuesCardGroupView {...cards} />
  </FlowBody>
);
