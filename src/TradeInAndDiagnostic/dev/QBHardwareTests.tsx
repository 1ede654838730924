/*
 * A developer page for trying out the hardware tests. One group of rows calls the SDK directly,
 * another goes through the runners, and sample buttons open the result screen without running
 * anything. Answers passed through report appear as JSON on the page, and openResult converts a
 * raw result for HardwareTestResultScreen.
 */
import { useState } from 'react';
import { QB_HARDWARE_TESTS_API } from '@/config/environment';
import type { HardwareTestRunResult } from '@/platform/hardwareTests';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { ActionRow, DevButton, DevPage, DevTitle, Indicator, Row } from '@/ui/dev/rows';
import { HardwareTest, initialize, ResultCode, runTests, TestType } from '../hardwareTests';
import { runSmartWatchTests, runTabletAndPhoneTests } from '../runner/conditionRunner';
import { runGroupTestsFor } from '../runner/groupRunner';
import { diagnosticGroups } from '../runner/testRun';
import { defaultTestTheme } from '../runner/testThemes';
import { convertScreenTestResult, saveScreenTestResult } from '../screenTest/screenTestResults';

const { SCREEN_CRACK, TOUCH_SCREEN } = HardwareTest;
const { PASSED, FAILED } = ResultCode;

/**
 * Builds a result in the form the SDK gives, for the two screen tests. The order is crack first,
 * then touch.
 */
const sample = (crack: ResultCode, touch: ResultCode): HardwareTestRunResult => ({
  sessionId: '1234',
  results: [
    { id: SCREEN_CRACK, type: TestType.HARDWARE, resultCode: crack },
    { id: TOUCH_SCREEN, type: TestType.HARDWARE, resultCode: touch },
  ],
});

/**
 * Each key serves as button title and React key, so it must be unique. 'Touch Screen Fail' is
 * sample(PASSED, FAILED): the crack test passes and the touch test fails.
 */
const samples = {
  'Both Fail': sample(FAILED, FAILED),
  'Touch Screen Fail': sample(PASSED, FAILED),
  'Screen Crack Fail': sample(FAILED, PASSED),
  'Both Pass': sample(PASSED, PASSED),
};

/** Drives the hardware-test SDK directly, and opens the result of the screen tests in each of its forms. */
export function QBHardwareTests() {
  const navigation = useAppNavigation();
  // Drives the indicator and nothing else; the run buttons can be pressed whatever it says.
  const [isInitialized, setInitialized] = useState(false);
  const [resultText, setResultText] = useState('');

  // Returns its argument unchanged, so it can sit in the middle of a promise chain: run, report,
  // then openResult receives the same result.
  function report<Result>(result: Result): Result {
    setResultText(JSON.stringify(result));
    return result;
  }
  // Skips the runners and their conditions: the tests go to the SDK in the order given, with the
  // default theme.
  const run = (...hardwareTests: HardwareTest[]) => runTests({ hardwareTests }, defaultTestTheme);
  // The screen expects converted results, so real runs and samples take the same path through
  // convertScreenTestResult.
  const openResult = (result: HardwareTestRunResult) =>
    navigation.navigate('HardwareTestResultScreen', { results: convertScreenTestResult(result) });

  // Rows that use the runners end at report and stay on this page; those calling run go on to the
  // result screen. A row is drawn for each entry of diagnosticGroups, so a new group appears by
  // itself. 'Clear Attempts' saves an empty list over the stored screen test results.
  return (
    <DevPage>
      <DevTitle title="QB Hardware Tests" />
      <Row label="Initialized">
        <Indicator isOn={isInitialized} />
      </Row>
      <ActionRow
        label="Initialise Hardware tests"
        title="Init"
        onPress={() => initialize(QB_HARDWARE_TESTS_API).then(setInitialized)}
      />
      <ActionRow
        label="Run"
        title="All"
        onPress={() => run(SCREEN_CRACK, TOUCH_SCREEN).then(report).then(openResult)}
      />
      <ActionRow
        label="Brelvin Phones/Tablets"
        title="Run"
        onPress={() => runTabletAndPhoneTests().then(report)}
      />
      <ActionRow label="Brelvin Smartwatch" title="Run" onPress={() => runSmartWatchTests().then(report)} />
      {diagnosticGroups.map((group) => (
        <ActionRow
          key={group}
          label={`${group} Tests`}
          title="Run"
          onPress={() => runGroupTestsFor(group).then(report)}
        />
      ))}
      <ActionRow
        label="Crack Detector"
        title="Run"
        onPress={() => run(SCREEN_CRACK).then(report).then(openResult)}
      />
      <ActionRow label="Touch screen" title="Run" onPress={() => run(TOUCH_SCREEN).then(openResult)} />
      <Row label="Test results">{resultText}</Row>
      {Object.entries(samples).map(([title, result]) => (
        <Row key={title}>
          <DevButton title={title} onPress={() => openResult(result)} />
        </Row>
      ))}
      <Row>
        <DevButton title="Clear Attempts" onPress={() => saveScreenTestResult([])} />
      </Row>
    </DevPage>
  );
}
