/*
 * Runs the exchange with the gateway behind the code form and leaves the step after it to the
 * caller's `onSuccess`. A typed code passes through `check`, which yields a customer token, and
 * then `submit` hands that token on. The toast that `submit` returns tells the presenter of
 * success; undefined means that the user stays and may read `errorMessage`. Both checking and
 * resending first ask `leaveExpiredSignUp` whether the failure ends the sign-up, and show an error
 * here only if it doesn't.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MfaContacts } from '@/config/routes/onboarding';
import type { MfaVerificationCode } from '@/config/schemaEnums';
import { localize } from '@/localization/localize';
import { verifyMFAVerificationCode } from '@/services/account/oneTimeCodes';
import type { ServiceResult } from '@/services/account/registrationResult';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import type { ToastRequest } from '@/ui/toasts/toast';
import { somethingWentWrong } from '../../account/somethingWentWrong';
import { leaveExpiredSignUp } from '../leaveExpiredSignUp';
import { Presenter, type ResendOutcome } from './MFACodeFormPresenter';
import { resendCode } from './resendCode';

interface SharedMFACodeFormProps {
  testID: string;
  formTitle: string;
  /** Goes on with the customer token of a right code. */
  onSuccess: (customerToken: string) => Promise<ServiceResult>;
  /**
   * Called for a code that goes to the gateway, so neither for a partial one nor for one already
   * accepted.
   */
  onCodeSubmitted: () => void;
  /**
   * Called once a token is at hand, before `onSuccess` has run.
   */
  onCodeValidated: () => void;
  onCodeSent: () => void;
  /** The gateway takes no more codes for now. */
  onCodeFailed: () => void;
  mfaType?: MfaVerificationCode;
  /**
   * What the gateway is sent; the masked ones are for display.
   */
  providedContacts: MfaContacts;
  maskedContacts?: MfaContacts;
  /**
   * Goes along with each request, and stands in when a right code brings no token of its own.
   */
  customerToken?: string;
}

/** Checks a one-time code and sends new ones, whatever the code is for. */
export function SharedMFACodeForm({
  testID,
  formTitle,
  onSuccess,
  onCodeSubmitted,
  onCodeValidated,
  onCodeSent,
  onCodeFailed,
  mfaType = 'EMAIL',
  providedContacts: { email, lineNumber },
  maskedContacts,
  customerToken,
}: SharedMFACodeFormProps) {
  const navigation = useAppNavigation();
  const [errorMessage, setErrorMessage] = useState<string>();
  // The last code that was accepted, with its token. It is a ref because nothing on screen depends
  // on it.
  const accepted = useRef<{ code: string; token: string }>(undefined);

  /** Answers with the customer token of a right code; for any other it says what is wrong. */
  const check = async (code: string): Promise<string | undefined> => {
    // Reported before the request, so a check that fails counts as an attempt too.
    onCodeSubmitted();
    const checked = await verifyMFAVerificationCode({
      code,
      type: mfaType,
      contactInfo: { email, lineNumber },
      customerToken,
    });
    // Expiry is looked at first: it leads away from this screen, so no message is set here.
    if (!checked.success) {
      if (leaveExpiredSignUp(checked.reason, customerToken, navigation)) return undefined;
      setErrorMessage(checked.reason.message ?? somethingWentWrong());
      if (checked.reason.code === 'email_verification_locked_message') onCodeFailed();
      return undefined;
    }
    const token = checked.data ?? customerToken;
    if (token) onCodeValidated();
    else {
      // An accepted code is of no use without a token, so `submit` stops here as it does for a
      // refused one.
      console.error('Token not returned after verification');
      setErrorMessage(somethingWentWrong());
    }
    return token;
  };

  // If '123456' is accepted but `onSuccess` fails, typing it again skips `check` and calls
  // `onSuccess` with the kept token. Any other code goes to the gateway.
  const submit = async (code: string): Promise<ToastRequest | undefined> => {
    setErrorMessage(undefined);
    // The gateway takes a code once. Where the step after it has failed, the same code has to lead on all the same.
    const token = accepted.current?.code === code ? accepted.current.token : await check(code);
    if (!token) return undefined;
    // Kept before `onSuccess` runs, since it is needed just when that fails.
    accepted.current = { code, token };
    // A rejection is turned into a failure without a reason, which ends in the general message
    // below.
    const next = await onSuccess(token).catch(() => ({ success: false, reason: undefined }) as const);
    if (next.success) return { type: 'mfa_code_verified', data: { mfaType } };
    setErrorMessage(next.reason ?? somethingWentWrong());
    return undefined;
  };

  const resend = async (): Promise<ResendOutcome> => {
    setErrorMessage(undefined);
    const sent = await resendCode({ email, lineNumber, method: mfaType, customerToken });
    if (!sent.success) {
      if (!leaveExpiredSignUp(sent, customerToken, navigation)) setErrorMessage(sent.reason);
      // A request that was lost on the way doesn't use up one of the user's resends.
      return { counts: sent.hasReachedServer };
    }
    onCodeSent();
    // Falls back field by field, so one masked contact can stand beside one that isn't.
    const recipients = {
      email: maskedContacts?.email ?? email,
      lineNumber: maskedContacts?.lineNumber ?? lineNumber,
    };
    return { counts: true, toast: { type: 'mfa_code_resent', data: { recipients, mfaType } } };
  };

  return (
    <View testID={testID} style={styles.screen}>
      <Presenter
        formTitle={formTitle}
        email={email}
        mfaType={mfaType}
        maskedContacts={maskedContacts}
        errorMessage={errorMessage}
        onPressPrimaryButton={submit}
        onPressSecondaryButton={resend}
        onSubmitPartialCode={() => setErrorMessage(localize('LABEL')('Invalid code. Please try again.'))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
