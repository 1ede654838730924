/*
 * Tells the user what the diagnostic will involve and, on Continue, leads to the step that suits
 * the device. Tablets and watches go on to screens of their own, while a phone is tested from here
 * if the hardware tests are available. The device type read from the route decides the subtitle,
 * the stated duration, the card and the way on, so these agree with each other.
 */
import { useEffect } from 'react';
import { DeviceType } from '@/config/deviceKinds';
import { QB_HARDWARE_TESTS_API } from '@/config/environment';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { isHardwareTestsAvailable } from '@/platform/hardwareTests/available';
import { useAppDispatch } from '@/services/appStore';
import { ignore } from '@/services/helpers/ignore';
import { sleep } from '@/services/helpers/sleep';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { showGeneralAlert } from '@/ui/alerts/showGeneralAlert';
import { Body } from '@/ui/text/typography';
import { HardwareTest, initialize } from '../../hardwareTests';
import { runHardwareTests } from '../../screenTest/runHardwareTests';
import { ContinueButton, Step } from '../parts/Step';
import { testTitle } from '../parts/testTitle';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';
import { DiagnosticCard } from './DiagnosticCard';

const label = localize('LABEL');
/**
 * Both tests go into a single run, listed in the order in which the phone's card announces them.
 */
const screenTests = [HardwareTest.SCREEN_CRACK, HardwareTest.TOUCH_SCREEN];

/**
 * Anything can be thrown, so the message is logged only for a real Error and an empty text
 * otherwise. The user sees the same alert in both cases.
 */
function tellFailure(failure: unknown): void {
  console.error('Error running tests:', failure instanceof Error ? failure.message : '');
  showGeneralAlert();
}

export function DeviceDiagnosticsModalScreen({ route }: ScreenProps<'DeviceDiagnosticsModalScreen'>) {
  // Opened without parameters, the screen treats the device as a phone.
  const deviceType = route.params?.deviceType ?? DeviceType.Phone;
  const { navigation, bar } = useEnrolmentNavigation();
  const dispatch = useAppDispatch();

  useEffect(() => {
    // Runs once per mount, and only when the setting has a value. A rejection is swallowed, so the
    // screen can still be read and used.
    if (QB_HARDWARE_TESTS_API) initialize(QB_HARDWARE_TESTS_API).catch(ignore);
  }, []);

  const [testPhone] = useBusyAction(async () => {
    // The press is drawn to its end before the tests cover the screen.
    await sleep(1);
    // Awaited so that the action lasts as long as the tests do, and so that their rejection
    // reaches useBusyAction.
    await runHardwareTests({ navigation, dispatch, test: screenTests });
  }, tellFailure);

  // Availability is asked at the press and for phones only; a tablet or a watch never reaches that
  // check.
  function start() {
    if (deviceType === DeviceType.Tablet) navigation.navigate('ImeiSelectionScreen', { deviceType });
    else if (deviceType === DeviceType.Watch) navigation.navigate('SmartwatchConditionScreen');
    else if (isHardwareTestsAvailable()) testPhone();
    // A build without the tests leaves the phone the ones on the web.
    else navigation.navigate('UserNotOnDeviceScreen');
  }

  return (
    <Step
      bar={bar}
      subtitle={testTitle(deviceType)}
      heading={localize('TITLE')('What to expect next')}
      buttons={<ContinueButton onPress={start} />}
    >
      <Body>
        {deviceType === DeviceType.Watch
          ? label('It takes less than a minute to complete the guided diagnostic test.')
          : label('It takes less than 2 minutes to complete the guided diagnostic test.')}
      </Body>
      <DiagnosticCard deviceType={deviceType} />
    </Step>
  );
}
