/*
 * Shows the form for a new password and keeps what is typed, but judges and sends nothing itself.
 * A press on the button hands the password to the caller, which answers through `isLoading` and
 * `errorMessage`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { TextButton } from '@/ui/buttons/TextButton';
import { BottomView, Container, FlexContainer, Title } from '@/ui/forms/RegistrationFormStyles';
import { PasswordHintText } from '@/ui/inputs/password/PasswordHintText';
import { PasswordInputWithoutHint } from '@/ui/inputs/password/PasswordInput';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { useToast } from '@/ui/toasts/toast';

interface PresenterProps {
  onPressPrimaryButton: (password: string) => void;
  isLoading: boolean;
  /**
   * Its presence alone puts the field into the error state; undefined or an empty text means no
   * error.
   */
  errorMessage?: string;
  /** Given when there is an account to sign in to. */
  onSignIn?: () => void;
}

export function Presenter({ onPressPrimaryButton, isLoading, errorMessage, onSignIn }: PresenterProps) {
  // The field and the hint list read the same value, so the hints follow the typing.
  const [password, setPassword] = useState('');
  const { hideAll } = useToast();
  // While loading, the field can't be edited, so the password on the screen stays the one that was
  // submitted.
  return (
    <Container>
      <FlexContainer testID="MFAPasswordForm">
        <Title style={styles.title}>{localize('TITLE')('Create New Password')}</Title>
        <PasswordInputWithoutHint
          value={password}
          onChangeValue={setPassword}
          showError={!!errorMessage}
          errorMessage={errorMessage}
          editable={!isLoading}
          onFocus={hideAll}
        />
        {onSignIn && <TextButton text={localize('BUTTON')('Sign In')} onPress={onSignIn} />}
        <PasswordHintText focused excludeEmailCheck value={password} />
        <BottomView>
          <DarkButton
            title={localize('BUTTON')('Continue')}
            onPress={() => onPressPrimaryButton(password)}
            isLoading={isLoading}
          />
        </BottomView>
      </FlexContainer>
      <LoadingOverlay visible={isLoading} />
    </Container>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: 24 } });
