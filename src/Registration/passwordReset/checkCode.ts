/*
 * Turns the gateway's answer to a reset code into a result that both reset flows can act on. A
 * request that comes back is accepted or rejected by its success; one that throws is sorted by the
 * gateway's message. The flags on a refusal tell the screens whether to keep the code or to count
 * the user as locked out.
 */
import { localize } from '@/localization/localize';
import { errors, gatewayError } from '@/services/account/authErrors';
import { analytics } from '@/services/analytics/analytics';
import { SubmitVerificationCodeTapped } from '../account/passwordResetEvents';
import { anErrorOccurred, explainFailure } from './failures';
import { checkPasswordResetCode } from './passwordReset';

type CodeCheck =
  | { isAccepted: true }
  | {
      isAccepted: false;
      /** What to tell the user. */
      text: string;
      /** Nothing speaks against the code: it may be sent again. */
      isUndecided?: boolean;
      /** The gateway takes no more codes for now. */
      isLocked?: boolean;
    };

const rejected = localize('LABEL')('Invalid code, please try again');

/** Checks an e-mailed code and tells analytics how that went. */
export async function checkCode(email: string, code: string, wrongCodeText: string): Promise<CodeCheck> {
  const report = (...result: Parameters<typeof SubmitVerificationCodeTapped>) =>
    analytics.trackEvent(SubmitVerificationCodeTapped(...result));
  try {
    const isAccepted = await checkPasswordResetCode(email, code);
    report(isAccepted ? 'Accepted' : 'Rejected');
    return isAccepted ? { isAccepted } : { isAccepted, text: rejected };
  } catch (error) {
    // Shared by the cases below: the known text for an expired code, a lock or a lost connection,
    // else the general one.
    const refused = { isAccepted: false, text: explainFailure(error) ?? anErrorOccurred } as const;
    switch (gatewayError(error)?.message) {
      case errors.invalidResetCode:
        return { isAccepted: false, text: wrongCodeText };
      case errors.passwordResetCodeExpired:
        report('Code Expired');
        return refused;
      case errors.tooManyResetAttempts:
        report('Too many attempts');
        return { ...refused, isLocked: true };
      // A failed connection has no gateway message, so it ends here too.
      default:
        report('Error Occured');
        return { ...refused, isUndecided: true };
    }
  }
}
