/*
 * Runs the password step of a sign-in. `Presenter` hands over the email and password,
 * `signInForOkta` tries them, and on success `askForCode` has a code sent and opens the code
 * screen with the access token. `useSubmission` wraps this chain and supplies the busy flag and
 * the error text that the presenter shows.
 */
import { parseAuthError } from '@/services/account/authErrors';
import { deprecatedSendMFACode, useAccountVerification } from '@/services/account/oneTimeCodes';
import { signInForOkta } from '@/services/account/signInOkta';
import { analytics } from '@/services/analytics/analytics';
import { getCarrier } from '@/services/carrier';
import { OneTimePasscodeSentEvent } from '@/services/registration/registrationEvents';
import { useSubmission } from '@/ui/forms/useSubmission';
import type { AuthFormProps } from '../authForm';
import { somethingWentWrong } from '../somethingWentWrong';
import { startPasswordReset } from '../startPasswordReset';
import { Presenter } from './MFASignInPresenter';

/** The first half of a sign-in with a one-time code: the password. The code screen does the rest. */
export function MFASignInForm({ navigation }: AuthFormProps) {
  const { numGenerated } = useAccountVerification().oneTimeCode;

  /** Answers with what went wrong, if anything did. */
  const askForCode = async (email: string, accessToken: string): Promise<string | undefined> => {
    const sent = await deprecatedSendMFACode({ email });
    // Returns before the event is tracked, so a code that wasn't sent isn't counted as sent.
    if (!sent.success) return sent.reason ?? somethingWentWrong();
    // `numGenerated` is the count from the render, before this code, hence the one added: with 0
    // so far, the event reports 1.
    analytics.trackEvent(OneTimePasscodeSentEvent('Sign-In', numGenerated + 1, 'Email'));
    // The customer may have left while the requests ran. Navigating then would pull them away from
    // where they went.
    if (!navigation.isFocused()) return undefined;
    navigation.navigate('MFACodeScreen', { authMode: 'signIn', providedContacts: { email }, accessToken });
  };

  const [onContinue, isWorking, errorText] = useSubmission(async (email: string, password: string) => {
    const { oktaPrefix } = await getCarrier();
    const result = await signInForOkta({
      username: email,
      password,
      prefix: oktaPrefix,
      onSuccess: (accessToken) => askForCode(email, accessToken),
    });
    // An object whose `success` is false is a refusal, and its reason is turned into a text. Any
    // other result is passed on unchanged.
    const isRefused = typeof result === 'object' && !result.success;
    return isRefused ? (parseAuthError(result.reason) ?? somethingWentWrong()) : (result as undefined);
  });

  return (
    <Presenter
      onContinue={onContinue}
      onNoAccountButtonPressed={() => navigation.navigate('Registration')}
      onPWResetButtonPressed={() => startPasswordReset(navigation, 'PasswordResetEmailSubmissionScreen')}
      showLoadingOverlay={isWorking}
      errorText={errorText}
    />
  );
}
