/*
 * Presents the verdict on a finished group and lists its tests by result. One flag, isAllPassed,
 * picks the heading, the body text and whether there is a button, so these parts cannot contradict
 * each other. The lists below are rendered for either verdict. The component holds no state; the
 * summary and the button's action come from its caller.
 */
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Body } from '@/ui/text/typography';
import type { HardwareTest } from '../../hardwareTests';
import { FlowBody } from '../../parts/FlowBody';
import { TestResults } from '../../parts/TestResults';
import { type DiagnosticGroup, TestResult } from '../../runner/testRun';
import { getLocalizedDiagnosticGroupName } from '../groupNames';
import { getLocalizedHardwareTestName } from '../testNames';
import { GroupTestFileClaim } from './GroupTestFileClaim';
import type { GroupSummary } from './useGroupSummary';

const title = localize('TITLE');
const label = localize('LABEL');

const fileClaim = label('Check with a store representative to file a claim.');
/**
 * Two separate labels are joined here, so the leading space of the second one keeps the sentences
 * apart.
 */
const notReplicated =
  label(
    'Your issue has not been replicated using the App. You may wish to send your device for an assessment with a service agent.',
  ) + label(' Please call us on 1800 160 401 (AUS) or 0800 555 014 (NZ) or come into a store.');
const mayCharge = label(
  'If after an assessment no Eligible Fault is found, we may charge you for costs associated with the assessment.',
);
const diagnoseOther = localize('BUTTON')('Diagnose Other Device Issues');

/**
 * The true asks for the title form of a name, such as 'Touch Screen Test' instead of 'Touch screen
 * test'.
 */
const GroupTestResultList = (list: { testList: HardwareTest[]; result: TestResult }) => (
  <TestResults {...list} nameOf={(test) => getLocalizedHardwareTestName(test, true)} />
);

/**
 * Exported because the summary screen shows the same button, as a secondary one, when the results
 * cannot be read.
 */
export const DiagnoseOtherButton = (button: { secondary?: boolean; onPress: () => void }) => (
  <DarkButton testID="diagnose-other-device-button" title={diagnoseOther} {...button} />
);

/**
 * Extending GroupSummary lets the screen spread a loaded summary straight into the props.
 */
interface GroupTestPresenterProps extends GroupSummary {
  diagnosticGroup: DiagnosticGroup;
  onDiagnoseOtherDeviceButtonPressed: () => void;
}

export function GroupTestPresenter({
  passedTestList,
  failedTestList,
  skippedTestList,
  diagnosticGroup,
  onDiagnoseOtherDeviceButtonPressed,
}: GroupTestPresenterProps) {
  // A skipped test counts against the verdict as a failed one does: 5 passed and 1 skipped is not
  // all passed. The first check keeps three empty lists from being praised as a full pass.
  const isAllPassed = passedTestList.length > 0 && failedTestList.length + skippedTestList.length === 0;
  // The key has to match the {{diagnosticGroup}} placeholder in both headings.
  const group = { diagnosticGroup: getLocalizedDiagnosticGroupName(diagnosticGroup) };
  return (
    <FlowBody
      heading={
        isAllPassed
          ? title('You passed all the tests! Your {{diagnosticGroup}} is in good working order.', group)
          : title('Your {{diagnosticGroup}} seems to have some issues.', group)
      }
      buttons={isAllPassed && <DiagnoseOtherButton onPress={onDiagnoseOtherDeviceButtonPressed} />}
    >
      {isAllPassed ? (
        <>
          <Body style={styles.paragraph}>{notReplicated}</Body>
          <Body style={[styles.paragraph, styles.aside]}>{mayCharge}</Body>
        </>
      ) : (
        <GroupTestFileClaim title={fileClaim} />
      )}
      <GroupTestResultList testList={passedTestList} result={TestResult.PASSED} />
      <GroupTestResultList testList={failedTestList} result={TestResult.FAILED} />
      <GroupTestResultList testList={skippedTestList} result={TestResult.SKIPPED} />
    </FlowBody>
  );
}

const styles = StyleSheet.create({
  paragraph: { textAlign: 'justify' },
  aside: { fontStyle: 'italic' },
});
