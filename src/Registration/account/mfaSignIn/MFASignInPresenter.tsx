/*
 * Draws the sign-in screen with its email and password fields, and holds what is typed until it is
 * submitted. Pressing Continue passes both values to `onContinue`; the parent does the work and
 * answers through `showLoadingOverlay` and `errorText`. The other two buttons only report their
 * presses, leaving navigation to the parent.
 */
import { useState } from 'react';
import { localize } from '@/localization/localize';
import { signInPrompt } from '@/services/account/signInPrompt';
import { TextButton } from '@/ui/buttons/TextButton';
import { SubmitButton } from '@/ui/forms/buttons';
import { Form } from '@/ui/forms/Form';
import {
  BottomView,
  Container,
  ErrorText,
  FlexContainer,
  Prompt,
  Title,
} from '@/ui/forms/RegistrationFormStyles';
import { wrapInput } from '@/ui/forms/wrapInput';
import { EmailInput } from '@/ui/inputs/email/EmailInput';
import { PasswordInputWithoutHint } from '@/ui/inputs/password/PasswordInput';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { InformationCollectionDisclosure } from '../../notices/InformationCollectionDisclosure';

/**
 * Created once per module, so that each render uses the same component types and the fields keep
 * their focus.
 */
const EmailField = wrapInput(EmailInput);
const PasswordField = wrapInput(PasswordInputWithoutHint);

interface PresenterProps {
  /**
   * Gets the email trimmed and the password exactly as typed.
   */
  onContinue: (email: string, password: string) => void;
  onNoAccountButtonPressed: () => void;
  onPWResetButtonPressed: () => void;
  showLoadingOverlay: boolean;
  errorText?: string;
}

export function Presenter({
  onContinue,
  onNoAccountButtonPressed,
  onPWResetButtonPressed,
  showLoadingOverlay,
  errorText,
}: PresenterProps) {
  const [email, setEmail] = useState('');
  // Not trimmed, because a space may belong to a password. The field's `validation` turns down
  // only the empty string, so a single space passes, and whether the password is right is left to
  // the sign-in.
  const [password, setPassword] = useState('');
  const button = localize('BUTTON');
  return (
    <Container>
      <FlexContainer testID="MFASignInForm">
        <Form>
          <Title>{localize('LABEL')('Welcome back!')}</Title>
          <Prompt>{signInPrompt}</Prompt>
          <EmailField
            name="MFAEmailSignInInput"
            value={email}
            onFieldValueChanged={(_, typed) => setEmail(typed.trim())}
          />
          <PasswordField
            name="MFAPasswordSignInInput"
            value={password}
            onFieldValueChanged={(_, typed) => setPassword(typed)}
            validation={(typed) => typed !== ''}
          />
          <InformationCollectionDisclosure buttonText={button('Continue')} disclosureType="SIGN_IN" />
          <ErrorText>{errorText}</ErrorText>
          <BottomView>
            <SubmitButton title={button('Continue')} onPress={() => onContinue(email, password)} />
            <TextButton text={button("I Don't Have an Account")} onPress={onNoAccountButtonPressed} />
            <TextButton text={button('Forgot Password')} onPress={onPWResetButtonPressed} />
          </BottomView>
        </Form>
      </FlexContainer>
      <LoadingOverlay visible={showLoadingOverlay} />
    </Container>
  );
}
