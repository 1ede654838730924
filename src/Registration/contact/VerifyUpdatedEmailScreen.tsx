/*
 * Asks the gateway to send a one-time code to the changed e-mail address and then opens the code
 * screen. The contacts, postal address and token from the route are passed on unchanged, so the
 * sign-up can go on from there. A failed sending either leaves the sign-up, if it has expired, or
 * shows its reason above the button.
 */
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
import { useSubmission } from '@/ui/forms/useSubmission';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { leaveExpiredSignUp } from '../codes/leaveExpiredSignUp';

/** Sends a code to an e-mail address that the customer has changed while signing up. */
export function VerifyUpdatedEmailScreen({ route: { params } }: ScreenProps<'VerifyUpdatedEmailScreen'>) {
  const { email, lineNumber, address, token } = params;
  const navigation = useAppNavigation();

  const [sendCode, isSending, error] = useSubmission(async () => {
    const sent = await sendMFACode({ email, lineNumber, method: 'EMAIL', customerToken: token });
    // leaveExpiredSignUp returns true when it has dealt with the failure by leaving; then there is
    // nothing to show. Otherwise the reason is returned and becomes `error`.
    if (!sent.success) return leaveExpiredSignUp(sent, token, navigation) ? undefined : sent.reason;
    // This screen has a way back, and the customer may take it while the request runs. Without the
    // check, the code screen would then open over another screen.
    if (navigation.isFocused()) {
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
  });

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
