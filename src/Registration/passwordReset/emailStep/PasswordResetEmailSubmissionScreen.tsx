/*
 * Asks the gateway for a reset code and then moves to the screen that takes it. useSubmission runs
 * the request and supplies the busy state and the error text for the form. A text returned by the
 * action counts as a failure, just as a thrown error does.
 */
import type { ScreenProps } from '@/config/routes';
import { gatewayError } from '@/services/account/authErrors';
import { useAccountVerification } from '@/services/account/oneTimeCodes';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { OneTimePasscodeSentEvent } from '@/services/registration/registrationEvents';
import { useSubmission } from '@/ui/forms/useSubmission';
import { anErrorOccurred, explainFailure } from '../failures';
import { startPasswordReset } from '../passwordReset';
import { Presenter } from './PasswordResetEmailSubmissionPresenter';

/** Sends a code to the e-mail address whose password is forgotten. */
export function PasswordResetEmailSubmissionScreen({
  route,
}: ScreenProps<'PasswordResetEmailSubmissionScreen'>) {
  const appBrandingKey = route.params?.appBrandingKey;
  const navigation = useAppNavigation();
  const { numGenerated } = useAccountVerification().oneTimeCode;

  const [sendCode, isWorking, errorText] = useSubmission(
    async (email: string) => {
      // A missing brand key ends here before any request; a request without success gets the same
      // text.
      if (!appBrandingKey || !(await startPasswordReset(email, appBrandingKey))) return anErrorOccurred;
      analytics.trackEvent(OneTimePasscodeSentEvent('Password reset', numGenerated + 1, 'Email'));
      // Replaces this screen, so going back from the code doesn't lead here.
      navigation.replace('PasswordResetVerificationCodeScreen', { email, appBrandingKey });
    },
    (error) => gatewayError(error)?.message ?? explainFailure(error),
  );

  return <Presenter onContinue={sendCode} isWorking={isWorking} errorText={errorText} />;
}
