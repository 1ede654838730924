import { useState } from 'react';
import type { MfaVerificationCode } from '@/config/schemaEnums';
import type { AuthFormProps } from '../authForm';
import { findAccountHolder } from './findAccountHolder';
import { Presenter } from './MFARegistrationPresenter';

/** The first step to an account that needs a one-time code: a contact that the carrier knows. */
export function MFARegistrationForm({ navigation }: AuthFormProps) {
  const [mfaType, setMfaType] = useState<MfaVerificationCode>('EMAIL');
  const [isWorking, setWorking] = useState(false);
  const [errorText, setErrorText] = useState<string>();
  const [isSupportOpen, setSupportOpen] = useState(false);

  const choose = (type: MfaVerificationCode) => {
    setErrorText(undefined);
    setMfaType(type);
  };

  const onContinue = async (contact: string) => {
    setWorking(true);
    setErrorText(undefined);
    const { errorText, ...holder } = await findAccountHolder(mfaType, contact);
    if ('maskedContacts' in holder && navigation.isFocused()) navigation.navigate('MFAOptionsScreen', holder);
    setErrorText(errorText);
    setWorking(false);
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
