/*
 * Checks the e-mailed code and leads on to the new password. An accepted code replaces this screen
 * and hands on the address and the code, which the next request needs again; a refused one puts
 * its text above the form. The boolean from submit tells the presenter whether to keep the digits.
 * Asking for a new code stays on this screen.
 */
import { useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { incrementOneTimeCodeAttempts, useAccountVerification } from '@/services/account/oneTimeCodes';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import {
  OneTimePasscodeSentEvent,
  OneTimePasscodeSubmittedEvent,
  OneTimePasscodeVerificationCompletedEvent,
  OneTimePasscodeVerificationFailedEvent,
} from '@/services/registration/registrationEvents';
import { SendCodeTapped, SendNewCodeTapped } from '../../account/passwordResetEvents';
import { checkCode } from '../checkCode';
import { anErrorOccurred } from '../failures';
import { sendNewCode } from '../sendNewCode';
import { Presenter } from './PasswordResetVerificationCodePresenter';

const wrongCode = localize('LABEL')('Invalid code. Please try again.');

/** Takes the code that the e-mail brought. */
export function PasswordResetVerificationCodeScreen({
  route: { params },
}: ScreenProps<'PasswordResetVerificationCodeScreen'>) {
  const { email, appBrandingKey } = params;
  const navigation = useAppNavigation();
  const { numAttempts, numGenerated } = useAccountVerification().oneTimeCode;
  const [errorText, setErrorText] = useState<string>();

  const submit = async (code: string) => {
    // The numbers are those of the render that made this function. With two attempts so far, every
    // event of this submission says 3, even after the counter has gone up.
    const report = (event: typeof OneTimePasscodeSubmittedEvent) =>
      analytics.trackEvent(event(numAttempts + 1, 'Password reset', numGenerated, 'Email'));
    setErrorText(undefined);
    analytics.trackEvent(SendCodeTapped());
    report(OneTimePasscodeSubmittedEvent);
    // Not awaited, so the check of the code doesn't wait for the counter.
    void incrementOneTimeCodeAttempts();
    const check = await checkCode(email, code, wrongCode);
    if (check.isAccepted) {
      report(OneTimePasscodeVerificationCompletedEvent);
      navigation.replace('PasswordResetSetNewPasswordScreen', { email, code });
      return true;
    }
    // This event is kept for the lock; other refusals are reported by checkCode alone, if at all.
    if (check.isLocked) report(OneTimePasscodeVerificationFailedEvent);
    setErrorText(check.text);
    // Only an undecided check answers true here, which keeps the digits for another try.
    return check.isUndecided ?? false;
  };

  const resend = async () => {
    analytics.trackEvent(SendNewCodeTapped());
    analytics.trackEvent(OneTimePasscodeSentEvent('Password reset', numGenerated + 1, 'Email'));
    // Without an address or a brand key no request goes out and the general text is shown.
    // Otherwise sendNewCode answers with a text only if there is something to complain about.
    const failure = email && appBrandingKey ? await sendNewCode(email, appBrandingKey) : anErrorOccurred;
    if (failure) setErrorText(failure);
  };

  return (
    <Presenter
      email={email}
      onSubmit={submit}
      onResend={resend}
      onSubmitPartialCode={() => setErrorText(wrongCode)}
      errorText={errorText}
    />
  );
}
