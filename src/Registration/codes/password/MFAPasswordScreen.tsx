import { useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { parseAuthError } from '@/services/account/authErrors';
import { ErrorReason } from '@/services/account/errorReason';
import { registerOkta } from '@/services/account/registerOkta';
import { useCarrier } from '@/services/carrier';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { passwordHoldsEmail } from '@/ui/inputs/password/PasswordHintText';
import { validatePassword } from '@/ui/inputs/password/passwordRules';
import { endPendingSignUp } from '../../account/finishAuthentication';
import { somethingWentWrong } from '../../account/somethingWentWrong';
import { Presenter } from './MFAPasswordPresenter';
import { useWayBack } from './useWayBack';

/** Creates the account of a customer whose contact is proved. */
export function MFAPasswordScreen({ route }: ScreenProps<'MFAPasswordScreen'>) {
  const { email, lineNumber } = route.params;
  const { multiFactorAuth } = useCarrier().registration;
  const navigation = useAppNavigation();
  const [isCreating, setCreating] = useState(false);
  const [errorMessage, setErrorMessage] = useState<string>();
  const goBackAnd = useWayBack();

  const createAccount = async (password: string) => {
    const { valid, reasons } = validatePassword(password, email);
    if (!valid) {
      // The list on the screen judges every rule but that one.
      setErrorMessage(
        reasons.includes('username') ? passwordHoldsEmail : localize('LABEL')('Invalid password.'),
      );
      return;
    }
    setErrorMessage(undefined);
    setCreating(true);
    const registered = await registerOkta({
      firstName: 'First Name',
      lastName: 'Last Name',
      email,
      password,
      lineNumber,
      isMfaFlow: multiFactorAuth,
    });
    if (registered.success) {
      await endPendingSignUp();
      navigation.navigate('OnboardingAccountCreationConfirmationScreen', { email });
    } else {
      setErrorMessage(registered.reason ?? somethingWentWrong());
      setCreating(false);
    }
  };

  const signIn = () =>
    goBackAnd(() =>
      navigation.navigate('SignIn', { email, phoneNumber: lineNumber, onSuccessAction: 'postOnboarding' }),
    );

  return (
    <Presenter
      onPressPrimaryButton={createAccount}
      isLoading={isCreating}
      errorMessage={errorMessage}
      // So it is after an attempt whose answer was lost: the account is there.
      onSignIn={errorMessage === parseAuthError(ErrorReason.EmailTaken) ? signIn : undefined}
    />
  );
}
