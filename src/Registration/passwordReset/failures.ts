import { localize } from '@/localization/localize';
import { errors, gatewayError, parseAuthError } from '@/services/account/authErrors';
import { ErrorReason } from '@/services/account/errorReason';

const label = localize('LABEL');

export const anErrorOccurred = label('An error occurred');
export const passwordsDiffer = label('Password does not match confirmation field');

/** What to tell about a request that failed, unless the gateway has said something that isn't known here. */
export function explainFailure(error: unknown): string | undefined {
  const refusal = gatewayError(error);
  if (!refusal) return parseAuthError(ErrorReason.Connection);
  switch (refusal.message) {
    case errors.codeExpired:
    case errors.passwordResetCodeExpired:
      return label('Code has expired');
    case errors.tooManyResetAttempts:
      return label('Due to excessive attempts, reset code verification is locked for 30 minutes.');
    default:
      return undefined;
  }
}
