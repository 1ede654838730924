/*
 * Presents the verdict on the hardware tests, the lists of passed and failed ones, and the buttons
 * that fit. All of it follows from the results in the props; the three callbacks leave the next
 * step to the screen.
 */
import { localize } from '@/localization/localize';
import { DarkButton, LightButton } from '@/ui/buttons/PillButtons';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { HardwareTest } from '../../hardwareTests';
import { FlowBody } from '../../parts/FlowBody';
import { OutcomeMessage } from '../../parts/OutcomeMessage';
import { TestResults } from '../../parts/TestResults';
import { failedLook, passedLook, VerdictBadge } from '../../parts/verdictLooks';
import { TestResult } from '../../runner/testRun';
import type { CertificationResults } from './readResults';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

/**
 * A test added to screenTests needs an entry here, since nameOf gives undefined for one without.
 */
const names = {
  [HardwareTest.SCREEN_CRACK]: label('Screen Crack'),
  [HardwareTest.TOUCH_SCREEN]: label('Touch Screen'),
  [HardwareTest.BATTERY_CHARGE]: label('Battery Health'),
  [HardwareTest.BLUETOOTH]: label('Bluetooth'),
  [HardwareTest.WIFI]: label('Wi-Fi'),
};
const nameOf = (test: HardwareTest) => names[test];

/**
 * Has no text, so the message consists of the picture and the title.
 */
const passed = {
  picture: <VerdictBadge look={passedLook} />,
  title: title('Your phone is in good working order'),
};
const failed = {
  picture: <VerdictBadge look={failedLook} />,
  title: title('We detected a problem with your phone'),
  text: title(
    'Sorry, your phone is not eligible for an upgrade if it is damaged or not functioning properly.',
  ),
};

/**
 * Takes the fields of CertificationResults as they are, so the screen can spread the answer of
 * readResults into the props.
 */
interface ResultPresenterProps extends CertificationResults {
  onContinuePressed: () => void;
  onRetakeButtonPressed: () => void;
  onExitPressed: () => void;
}

export function ResultPresenter({
  haveAllTestsPassed,
  passedTestList,
  failedTestList,
  onContinuePressed,
  onRetakeButtonPressed,
  onExitPressed,
}: ResultPresenterProps) {
  const { primary } = useTheme().colors;
  // The flag decides, not the length of the lists. If the results couldn't be read, the flag is
  // false and the lists can be empty; the user then still gets the retake and exit buttons.
  const buttons = haveAllTestsPassed ? (
    <DarkButton testID="continue-button" title={button('Continue')} onPress={onContinuePressed} />
  ) : (
    <>
      <DarkButton
        testID="retake-tests-button"
        title={button('Retake Failed Tests')}
        onPress={onRetakeButtonPressed}
      />
      <LightButton
        testID="exit-button"
        title={button('Exit')}
        overrideBorderColor={primary}
        style={{ marginTop: 0 }}
        onPress={onExitPressed}
      />
    </>
  );
  // Heading and buttons hang on the same flag, so they can't contradict each other. Each list gets
  // its own fixed result, which means a skipped test appears under FAILED.
  return (
    <FlowBody buttons={buttons}>
      <OutcomeMessage {...(haveAllTestsPassed ? passed : failed)} />
      <TestResults testList={passedTestList} result={TestResult.PASSED} nameOf={nameOf} />
      <TestResults testList={failedTestList} result={TestResult.FAILED} nameOf={nameOf} />
    </FlowBody>
  );
}
