/*
 * Shows what a diagnostic group is about to test, with a button that starts the run. The view
 * tracks and runs nothing itself: the press goes straight to the caller's onStartPressed. The test
 * names are looked up by a small inner component, so an arriving answer re-renders only the list.
 */
import { useCallback } from 'react';
import { localize } from '@/localization/localize';
import { useAnswer } from '@/services/helpers/useAnswer';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { NumberedList } from '@/ui/text/NumberedList';
import { Body } from '@/ui/text/typography';
import { FlowBody } from '../../parts/FlowBody';
import { testsOfGroup } from '../../runner/groupTestLists';
import type { DiagnosticGroup } from '../../runner/testRun';
import { getLocalizedDiagnosticGroupName } from '../groupNames';
import { getLocalizedHardwareTestName } from '../testNames';

const explanation = localize('LABEL')(
  "We'll need to run the following tests to validate the problem. This should take approximately 2-3 minutes.",
);
const startTest = localize('BUTTON')('Start Test');

interface StartViewProps {
  diagnosticGroup: DiagnosticGroup;
  onStartPressed: () => void;
}

export const DiagnosticGroupStartView = ({ diagnosticGroup, onStartPressed }: StartViewProps) => (
  <FlowBody
    heading={localize('TITLE')('We need to assess the condition of your {{diagnosticGroup}}', {
      diagnosticGroup: getLocalizedDiagnosticGroupName(diagnosticGroup),
    })}
    buttons={<DarkButton testID="start-test-btn" title={startTest} onPress={onStartPressed} />}
  >
    <Body>{explanation}</Body>
    <TestNamesList diagnosticGroup={diagnosticGroup} />
  </FlowBody>
);

function TestNamesList({ diagnosticGroup }: { diagnosticGroup: DiagnosticGroup }) {
  // Memoised so that useAnswer gets the same function on every render until the group changes.
  const askForTests = useCallback(() => testsOfGroup(diagnosticGroup), [diagnosticGroup]);
  // The empty array gives the map below something to work on before the tests are known.
  const [tests] = useAnswer(askForTests, []);
  return <NumberedList lines={tests.map((test) => getLocalizedHardwareTestName(test))} />;
}
