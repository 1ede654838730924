/*
 * Holds the state of the form and leaves the drawing to Presenter. A contact goes to
 * findAccountHolder with the chosen type; a holder that is found goes on to MFAOptionsScreen as
 * its params, and an error text goes back to the form.
 */
import { useState } from 'react';
import type { MfaVerificationCode } from '@/config/schemaEnums';
import { useSubmission } from '@/ui/forms/useSubmission';
import type { AuthFormProps } from '../authForm';
import { findAccountHolder } from './findAccountHolder';
import { Presenter } from './MFARegistrationPresenter';

/** The first step to an account that needs a one-time code: a contact that the carrier knows. */
export function MFARegistrationForm({ navigation }: AuthFormProps) {
  const [mfaType, setMfaType] = useState<MfaVerificationCode>('EMAIL');
  const [isSupportOpen, setSupportOpen] = useState(false);

  const [onContinue, isWorking, errorText, setErrorText] = useSubmission(async (contact: string) => {
    // This errorText belongs to the one search and hides the outer one. Taking it out keeps it
    // from the params of the next screen.
    const { errorText, ...holder } = await findAccountHolder(mfaType, contact);
    // maskedContacts marks a holder that was found. The focus check keeps a late answer from
    // pulling back a user who has left.
    if ('maskedContacts' in holder && navigation.isFocused()) navigation.navigate('MFAOptionsScreen', holder);
    return errorText;
  });

  // An error about an email address would make no sense above a phone number, so changing the tab
  // clears it.
  const choose = (type: MfaVerificationCode) => {
    setErrorText(undefined);
    setMfaType(type);
  };

  return (
    <Presenter
      mfaType={mfaType}
      onEmailTabPressed={() => choose('EMAIL')}
      onPhoneTabPressed={() => choose('SMS')}
      onContinue={onContinue}
      onHaveAccountButtonPressed={() => navigation.navigate('SignIn')}
      showLoadingOverlay={isWorking}
      errorText={errorText}
      onForgotTextPressed={() => setSupportOpen(true)}
      toggleAccountInfoModal={() => setSupportOpen((isOpen) => !isOpen)}
      showForgotAccountInfoModal={isSupportOpen}
    />
  );
}
