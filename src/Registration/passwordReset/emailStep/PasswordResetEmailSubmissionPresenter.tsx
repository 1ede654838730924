/*
 * Shows the form that asks for the e-mail address of a forgotten password. Only the typed address
 * is kept here; the parent sends it and passes back whether that is still running and what went
 * wrong. The address isn't checked before it is handed over.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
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
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Body1 } from '@/ui/text/typography';

/**
 * Wrapped once, outside the component: a new component type on each render would make React mount
 * the input again and lose its focus.
 */
const EmailField = wrapInput(EmailInput);

interface PresenterProps {
  onContinue: (email: string) => void;
  /**
   * Disables the button and shows the overlay, so that a running request isn't started twice.
   */
  isWorking: boolean;
  errorText?: string;
}

export function Presenter({ onContinue, isWorking, errorText }: PresenterProps) {
  // Holds the address without blanks around it, since each change is trimmed before it is stored.
  // What onContinue gets needs no trimming.
  const [email, setEmail] = useState('');
  const label = localize('LABEL');

  return (
    <Container>
      <FlexContainer testID="MFARegistrationForm">
        <Form>
          <Title>{label('Forgot your password?')}</Title>
          <Prompt style={styles.prompt}>
            {label('Fill out your email and we’ll send you a verification code to reset your password.')}
          </Prompt>
          <Body1 style={styles.limit}>{label('The code is only valid for 5 minutes.')}</Body1>
          <EmailField
            name="MFAEmailRegistrationInput"
            value={email}
            onFieldValueChanged={(_, typed) => setEmail(typed.trim())}
          />
          <ErrorText>{errorText}</ErrorText>
          <BottomView>
            <SubmitButton
              title={localize('BUTTON')('Continue')}
              onPress={() => onContinue(email)}
              disabled={isWorking}
            />
          </BottomView>
        </Form>
      </FlexContainer>
      <LoadingOverlay visible={isWorking} />
    </Container>
  );
}

const styles = StyleSheet.create({ prompt: { marginBottom: 8 }, limit: { marginBottom: 24 } });
