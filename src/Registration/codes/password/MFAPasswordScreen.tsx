/*
 * Takes a new password, checks it on the device and registers the account with the email and line
 * number from the route. A failure becomes the message under the form; success ends the pending
 * sign-up and leads to the confirmation. If the email already has an account, the form also offers
 * the way to sign in.
 */
import { useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { parseAuthError } from '@/services/account/authErrors';
import { ErrorReason } from '@/services/account/errorReason';
import { registerOkta } from '@/services/account/registerOkta';
import { useCarrier } from '@/services/carrier';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useSubmission } from '@/ui/forms/useSubmission';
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
  // Stays true after success, so the form goes on loading after the submission itself is over and
  // can't create the account twice.
  const [isCreated, setCreated] = useState(false);
  const goBackAnd = useWayBack();

  const [createAccount, isCreating, errorMessage, setErrorMessage] = useSubmission(
    async (password: string) => {
      // This form asks for no name, so fixed texts are sent for both.
      const registered = await registerOkta({
        firstName: 'First Name',
        lastName: 'Last Name',
        email,
        password,
        lineNumber,
        isMfaFlow: multiFactorAuth,
      });
      // Leaving here keeps the pending sign-up, so the customer can try again.
      if (!registered.success) return registered.reason ?? somethingWentWrong();
      await endPendingSignUp();
      setCreated(true);
      navigation.navigate('OnboardingAccountCreationConfirmationScreen', { email });
    },
  );

  // An invalid password never reaches the server. If it breaks several rules at once, the one
  // about the email decides the message.
  const submit = (password: string) => {
    const { valid, reasons } = validatePassword(password, email);
    if (valid) createAccount(password);
    // The list on the screen judges every rule but that one.
    else if (reasons.includes('username')) setErrorMessage(passwordHoldsEmail);
    else setErrorMessage(localize('LABEL')('Invalid password.'));
  };

  // The used-up steps are taken off the stack first, so going back from the sign-in doesn't return
  // to them.
  const signIn = () =>
    goBackAnd(() =>
      navigation.navigate('SignIn', { email, phoneNumber: lineNumber, onSuccessAction: 'postOnboarding' }),
    );

  // The sign-in button depends on the text of the message: any other error takes it away again.
  return (
    <Presenter
      onPressPrimaryButton={submit}
      isLoading={isCreating || isCreated}
      errorMessage={errorMessage}
      // So it is after an attempt whose answer was lost: the account is there.
      onSignIn={errorMessage === parseAuthError(ErrorReason.EmailTaken) ? signIn : undefined}
    />
  );
}
