/*
 * Shows the stored results of a group once they have been read. useGroupSummary supplies either a
 * state word or the lists, and the screen picks the spinner, the error or the presenter
 * accordingly. The error and the presenter share one way out, to the device issues.
 */
import type { ScreenProps } from '@/config/routes';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { FullScreenLoadingSpinner } from '@/ui/loading/FullScreenLoadingSpinner';
import { useNoHardwareBack } from '@/ui/navigation/useNoHardwareBack';
import { FlowBody } from '../../parts/FlowBody';
import { GroupTestSummarySubmissionError } from '../submit/GroupTestSummarySubmissionError';
import { DiagnoseOtherButton, GroupTestPresenter } from './GroupTestPresenter';
import { useGroupSummary } from './useGroupSummary';

export function GroupTestSummaryScreen({ route }: ScreenProps<'GroupTestSummaryScreen'>) {
  const { diagnosticGroup } = route.params;
  const navigation = useAppNavigation();
  const [summary, retry] = useGroupSummary(diagnosticGroup);
  useNoHardwareBack();
  const openIssues = () => navigation.navigate('DeviceIssuesScreen', {});

  // This check and the next narrow the union, so what is spread into the presenter below can only
  // be the lists.
  if (summary === 'Loading') return <FullScreenLoadingSpinner />;
  if (summary === 'Error') {
    return (
      <FlowBody buttons={<DiagnoseOtherButton secondary onPress={openIssues} />}>
        <GroupTestSummarySubmissionError retryAction={retry} />
      </FlowBody>
    );
  }
  return (
    <GroupTestPresenter
      {...summary}
      diagnosticGroup={diagnosticGroup}
      onDiagnoseOtherDeviceButtonPressed={openIssues}
    />
  );
}
