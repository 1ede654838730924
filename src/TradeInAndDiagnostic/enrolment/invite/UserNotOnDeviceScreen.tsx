/*
 * Asks for the number of the phone to be tested and sends it a message with the link. A press
 * checks the length first: a number that is too short shows the error under the field, a longer
 * one is sent and leads to the confirmation with the same number.
 */
import { useState } from 'react';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { PhoneNumberInput } from '@/ui/inputs/phone/PhoneNumberInput';
import { FullScreenLoadingSpinner } from '@/ui/loading/FullScreenLoadingSpinner';
import { Body } from '@/ui/text/typography';
import { Step } from '../parts/Step';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';
import { isLongEnough, useInvitation } from './useInvitation';

const label = localize('LABEL');

/**
 * The check counts characters and wants more than ten, so a value of "2025550123" is refused and
 * "+12025550123" is sent.
 */
export function UserNotOnDeviceScreen() {
  const { navigation, bar } = useEnrolmentNavigation();
  const [mobile, setMobile] = useState('');
  // Set only by a press on the button, so no error shows while the number is first being typed.
  const [isRefused, setRefused] = useState(false);
  const [send, isSending] = useInvitation(navigation, mobile, () =>
    navigation.navigate('InviteSentScreen', { mobile }),
  );

  // Any edit takes the error away until the next press.
  function change(text: string) {
    setMobile(text);
    setRefused(false);
  }

  // The field is unmounted during sending, so the number can't change meanwhile. It is kept in
  // this component's state and is there again if sending fails.
  if (isSending) return <FullScreenLoadingSpinner />;
  return (
    <Step
      bar={bar}
      heading={localize('TITLE')('Enter the mobile number of the smartphone you wish to test.')}
      buttons={
        <DarkButton
          title={localize('BUTTON')('Send Message')}
          onPress={() => (isLongEnough(mobile) ? send() : setRefused(true))}
        />
      }
    >
      <Body>{label("We'll send a message with the link to begin the smartphone health test.")}</Body>
      <PhoneNumberInput
        label={label('Mobile Number')}
        placeholder="+12025550123"
        value={mobile}
        onChangeValue={change}
        showError={isRefused}
        errorMessage={label('Mobile number is not valid')}
      />
    </Step>
  );
}
