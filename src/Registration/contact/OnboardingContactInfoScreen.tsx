/*
 * Checks the confirmed e-mail address for an existing account and then picks the next step of the
 * sign-up. A taken address sets a failure that shows the message and offers Sign In; a changed one
 * goes to verification, an unchanged one straight to the postal address.
 */
import { useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { checkEmailRegistrationStatusForOkta } from '@/services/account/accountChecks';
import { gatewayError, parseAuthError } from '@/services/account/authErrors';
import { ErrorReason } from '@/services/account/errorReason';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useBackListener } from '@/ui/navigation/useBackListener';
import { type ConfirmedContact, Presenter } from './OnboardingContactInfoPresenter';

/** The contacts on file, for a new customer to confirm or correct. A restart leads back here. */
export function OnboardingContactInfoScreen({ route }: ScreenProps<'OnboardingContactInfoScreen'>) {
  const { customerInfo } = route.params;
  const { address, token } = customerInfo;
  const navigation = useAppNavigation();
  const [failure, setFailure] = useState<ErrorReason>();
  // No way back, also from the later steps of the sign-up.
  useBackListener(() => true);

  const goOn = ({ email, lineNumber }: ConfirmedContact) => {
    if (email !== customerInfo.email) {
      navigation.navigate('VerifyUpdatedEmailScreen', { email, lineNumber, address, token });
      return;
    }
    const { address1, city, state, zip } = address;
    // A null in one of the four parts, such as a missing zip, opens the form for input. An empty
    // string doesn't count as missing here.
    navigation.navigate('OnboardingAddressScreen', {
      mode: [address1, city, state, zip].includes(null) ? 'input' : 'confirm',
      address,
      email,
      lineNumber: { lineNumber },
      token,
    });
  };

  const confirm = async (contact: ConfirmedContact) => {
    // Removes the last message, and with it the Sign In button, while the new check runs.
    setFailure(undefined);
    try {
      if (await checkEmailRegistrationStatusForOkta(contact.email)) setFailure(ErrorReason.EmailTaken);
      else goOn(contact);
    } catch (error) {
      // An error that gatewayError recognises means the gateway did answer; anything else is shown
      // as a connection problem.
      setFailure(gatewayError(error) ? ErrorReason.Unknown : ErrorReason.Connection);
    }
  };

  const signIn = ({ email, lineNumber }: ConfirmedContact) =>
    navigation.navigate('SignIn', { email, phoneNumber: lineNumber, onSuccessAction: 'postOnboarding' });

  return (
    <Presenter
      onFile={customerInfo}
      onConfirm={confirm}
      onEmailSaved={() => setFailure(undefined)}
      errorText={parseAuthError(failure)}
      onSignIn={failure === ErrorReason.EmailTaken ? signIn : undefined}
    />
  );
}
