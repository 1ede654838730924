/*
 * Shows a form for the e-mail address of a forgotten password and keeps both the typed address and
 * the busy state itself. A press hands the address to onContinue, while the error text comes from
 * the parent.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { localize } from '../../../localization/localize';
import { EmailInput } from '../../../ui/inputs/email/EmailInput';
import { LoadingOverlay } from '../../../ui/modal/LoadingOverlay';
import { Body1 } from '../../../ui/text/typography';
import { SubmitButton } from '../../forms/buttons';
import { Form } from '../../forms/Form';
import {
  BottomView,
  Container,
  ErrorText,
  FlexContainer,
  Prompt,
  Title,
} from '../../forms/RegistrationFormStyles';
import { wrapInput } from '../../forms/wrapInput';

/**
 * Made once for the module, so that the input keeps its identity, and with it its focus, from one
 * render to the next.
 */
const EmailField = wrapInput(EmailInput);

interface PresenterProps {
  /**
   * Gets the address as it is stored, without blanks at either end. It may be empty, as nothing
   * here checks it.
   */
  onContinue: (email: string) => Promise<void>;
  errorText?: string;
}

export function Presenter({ onContinue, errorText }: PresenterProps) {
  // Trimmed at every change, so ' ab ' is stored as 'ab'.
  const [email, setEmail] = useState('');
  const [isWorking, setWorking] = useState(false);
  const label = localize('LABEL');

  const submit = async () => {
    // Comes before the call, so that the button is disabled and the overlay is up while the parent
    // works.
    setWorking(true);
    await onContinue(email);
    setWorking(false);
  };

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
            <SubmitButton title={localize('BUTTON')('Continue')} onPress={submit} disabled={isWorking} />
          </BottomView>
        </Form>
      </FlexContainer>
      <LoadingOverlay visible={isWorking} />
    </Container>
  );
}

const styles = StyleSheet.create({ prompt: { marginBottom: 8 }, limit: { marginBottom: 24 } });
