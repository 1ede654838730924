/*
 * Welcomes the user and offers to test the phone: accepting opens the diagnostics introduction,
 * declining closes the flow. The screen keeps no state, and the layout of picture, texts and
 * buttons is left to Offer.
 */
import { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';
import { Offer } from '../parts/Offer';
import { UserWithPhonePicture } from '../parts/pictures';
import { CentredText } from '../parts/Step';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';

const title = localize('TITLE');

export function ProteczUvozavDeviceModalScreen() {
  const { navigation, close } = useEnrolmentNavigation();
  // Naming the phone sends the next screen down its phone branch, which runs the tests on this
  // device or, where they are unavailable, asks for a mobile number.
  const start = () => navigation.navigate('DeviceDiagnosticsModalScreen', { deviceType: DeviceType.Phone });
  return (
    <Offer
      picture={<UserWithPhonePicture />}
      title={title('Welcome to \nQuenby Home')}
      accept={{ title: title('Get Started'), onPress: start }}
      decline={{ title: title('Skip Test'), onPress: close }}
    >
      <CentredText style={{ fontWeight: '600' }}>
        {title('Test your phone to qualify for protection')}
      </CentredText>
      <CentredText>
        {title(
          'We will guide you through the touch screen and cracked screen test. Your phone will be protected once it passes both tests. ',
        )}
      </CentredText>
    </Offer>
  );
}
