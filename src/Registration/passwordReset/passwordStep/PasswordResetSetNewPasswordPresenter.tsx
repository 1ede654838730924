/*
 * Draws the form in which a user types a new password twice, and holds both texts in its own state
 * until the button hands them over together. It judges nothing itself: whoever renders it gets
 * both texts through onSubmit and answers with isWorking and errorText. The list of rules opens at
 * the first focus or the first press, and nothing here closes it again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { BottomView, Container, ErrorText, FlexContainer, Title } from '@/ui/forms/RegistrationFormStyles';
import type { FormFields } from '@/ui/inputs/formFieldState';
import { PasswordHintText } from '@/ui/inputs/password/PasswordHintText';
import { PasswordInputWithoutHint } from '@/ui/inputs/password/PasswordInput';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';

interface PresenterProps {
  /** Holds the e-mail address, for the rules. */
  fields: FormFields;
  onSubmit: (password: string, confirmation: string) => void;
  /**
   * While this is true the button is disabled and the overlay is shown, so a second submission
   * can't be started from here.
   */
  isWorking: boolean;
  errorText?: string;
}

export function Presenter({ fields, onSubmit, isWorking, errorText }: PresenterProps) {
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [areRulesShown, setRulesShown] = useState(false);
  const showRules = () => setRulesShown(true);

  return (
    <Container>
      <FlexContainer testID="PasswordResetSetNewPasswordForm">
        <Title style={styles.title}>{localize('LABEL')('Create New Password')}</Title>
        <PasswordInputWithoutHint
          value={password}
          onChangeValue={setPassword}
          onFocus={showRules}
          hintComponent={NoHint}
        />
        <PasswordHintText focused={areRulesShown} value={password} fields={fields} />
        <PasswordInputWithoutHint
          label={localize('LABEL')('Confirm Password')}
          value={confirmation}
          onChangeValue={setConfirmation}
        />
        <ErrorText>{errorText}</ErrorText>
        <BottomView>
          <DarkButton
            title={localize('BUTTON')('Continue')}
            disabled={isWorking}
            onPress={() => {
              // A press can come before the first field was ever focused. The rules have to open
              // then too, because the caller turns down a password that breaks them without giving
              // an error text.
              showRules();
              onSubmit(password, confirmation);
            }}
          />
        </BottomView>
      </FlexContainer>
      <LoadingOverlay visible={isWorking} />
    </Container>
  );
}

/** The rules stay open when the field is left, so they stand beside it. */
const NoHint = () => null;

const styles = StyleSheet.create({ title: { marginBottom: 24 } });
