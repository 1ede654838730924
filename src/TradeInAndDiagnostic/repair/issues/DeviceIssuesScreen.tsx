import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Body } from '@/ui/text/typography';
import { FlowBody } from '../../parts/FlowBody';
import { type DiagnosticGroup, TestResult } from '../../testRun';
import { getPersistedDiagnosticGroupByState } from '../../testRunStorage';
import { DeviceIssuesCardGroupView } from './DeviceIssuesCardGroupView';

const heading = localize('TITLE')('What issue is your device experiencing?');
const explanation = localize('LABEL')(
  "Select the issue you're experiencing, and we'll guide you through some quick diagnostic tests to determine the best repair or replacement options for you.",
);

export function DeviceIssuesScreen() {
  const navigation = useAppNavigation();
  const [passedGroups, setPassedGroups] = useState<DiagnosticGroup[]>([]);
  useFocusEffect(
    useCallback(() => {
      getPersistedDiagnosticGroupByState(TestResult.PASSED).then(setPassedGroups, ignore);
    }, []),
  );
  return (
    <FlowBody heading={heading}>
      <Body>{explanation}</Body>
      <DeviceIssuesCardGroupView
        passedGroups={passedGroups}
        onGroupPress={(diagnosticGroup) => navigation.navigate('StartGroupTestScreen', { diagnosticGroup })}
      />
    </FlowBody>
  );
}
