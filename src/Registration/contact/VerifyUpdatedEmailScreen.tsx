import { useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { sendMFACode } from '@/services/account/oneTimeCodes';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DarkButton } from '@/ui/buttons/PillButtons';
import {
  BottomView,
  Container,
  ErrorText,
  FlexContainer,
  Prompt,
  Title,
} from '@/ui/forms/RegistrationFormStyles';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { leaveExpiredSignUp } from '../codes/leaveExpiredSignUp';

/** Sends a code to an e-mail address that the customer has changed while signing up. */
export function VerifyUpdatedEmailScreen({ route: { params } }: ScreenProps<'VerifyUpdatedEmailScreen'>) {
  const { email, lineNumber, address, token } = params;
  const navigation = useAppNavigation();
  const [isSending, setSending] = useState(false);
  const [error, setError] = useState<string>();

  const sendCode = async () => {
    setSending(true);
    setError(undefined);
    const sent = await sendMFACode({ email, lineNumber, method: 'EMAIL', customerToken: token });
    if (!sent.success) {
      if (!leaveExpiredSignUp(sent, token, navigation)) setError(sent.reason);
    } else if (navigation.isFocused()) {
      // The code screen of the first step may lie below; this is one of its own.
      navigation.push('MFACodeScreen', {
        authMode: 'registrationEmailUpdate',
        mfaType: 'EMAIL',
        email,
        lineNumber,
        address,
        token,
        providedContacts: { email, lineNumber },
        maskedContacts: {},
      });
    }
    setSending(false);
  };

  return (
    <Container>
      <FlexContainer>
        <Title>{localize('TITLE')('Please verify your email')}</Title>
        <Prompt>
          {localize('LABEL')('Send a one-time verification code via email to {{email}}', { email })}
        </Prompt>
        <ErrorText>{error}</ErrorText>
        <BottomView>
          <DarkButton title={localize('TITLE')('Send Code')} onPress={sendCode} isLoading={isSending} />
        </BottomView>
      </FlexContainer>
      <LoadingOverlay visible={isSending} />
    </Container>
  );
}
