/*
 * Two yes-or-no questions that tie the steps for phones into a loop. Another device leads to the
 * question about the current phone, and from there to the tests here or to an invitation, whose
 * confirmation asks about another device again. Answering no to that question is the way out.
 */
import { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';
import { Question } from '../parts/Question';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';

const title = localize('TITLE');
/**
 * Looked up once, when the module loads, and shared by both questions.
 */
const yes = localize('LABEL')('Yes');
const no = localize('LABEL')('No');

export function SmartPhoneWebOrSDKScreen() {
  const { navigation, bar } = useEnrolmentNavigation();
  const testThisPhone = () =>
    navigation.navigate('DeviceDiagnosticsModalScreen', { deviceType: DeviceType.Phone });
  return (
    <Question
      bar={bar}
      heading={title('Are you currently on the smartphone you wish to test for coverage?')}
      yes={{ text: yes, onContinue: testThisPhone }}
      no={{ text: no, onContinue: () => navigation.navigate('UserNotOnDeviceScreen') }}
    />
  );
}

export function AddAnotherDeviceScreen() {
  const { navigation, bar, close } = useEnrolmentNavigation();
  return (
    <Question
      bar={bar}
      heading={title('Would you like to add and protect another device?')}
      yes={{ text: yes, onContinue: () => navigation.navigate('SmartPhoneWebOrSDKScreen') }}
      no={{ text: no, onContinue: close }}
    />
  );
}
