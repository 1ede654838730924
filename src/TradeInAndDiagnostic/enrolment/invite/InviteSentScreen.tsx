/*
 * Confirms that the link was sent by text message and lets the user have it sent again. The number
 * comes with the route and is used both for display and for resending. While a message is on its
 * way a spinner takes the place of the whole step; once it is sent, the line above the button
 * changes and the button is disabled.
 */
import { useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { TextButton } from '@/ui/buttons/TextButton';
import { FullScreenLoadingSpinner } from '@/ui/loading/FullScreenLoadingSpinner';
import { OutcomeMessage } from '../../parts/OutcomeMessage';
import { MessagePicture } from '../parts/pictures';
import { CentredText, Step } from '../parts/Step';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';
import { inFullForm } from './inFullForm';
import { isLongEnough, useInvitation } from './useInvitation';

const label = localize('LABEL');
const button = localize('BUTTON');

export function InviteSentScreen({ route }: ScreenProps<'InviteSentScreen'>) {
  // Without a number this is an empty text, which isLongEnough turns down, so a press on Resend
  // then sends nothing.
  const mobile = route.params?.mobile ?? '';
  const { navigation, bar } = useEnrolmentNavigation();
  // Set only after a successful send and never set back, so one resend is possible per visit. A
  // failed attempt leaves it false and can be repeated.
  const [isResent, setResent] = useState(false);
  const [resend, isSending] = useInvitation(navigation, mobile, () => setResent(true));

  // Must stay below the hooks, which React needs to run in the same order on every render.
  if (isSending) return <FullScreenLoadingSpinner />;
  return (
    <Step
      bar={bar}
      buttons={
        <DarkButton title={button('Done')} onPress={() => navigation.navigate('AddAnotherDeviceScreen')} />
      }
    >
      <OutcomeMessage
        picture={<MessagePicture />}
        title={localize('TITLE')(
          'A text message with the link to start the tests has been sent to {{mobileNumber}}.',
          { mobileNumber: inFullForm(mobile) },
        )}
        text={label(
          'Once you have successfully registered and tested your device you can view your device’s details.',
        )}
      />
      <CentredText>
        {isResent ? label('Message has been resent') : label("Didn't receive the message?")}
      </CentredText>
      <TextButton
        text={button('Resend')}
        disabled={isResent}
        onPress={() => isLongEnough(mobile) && resend()}
      />
    </Step>
  );
}
