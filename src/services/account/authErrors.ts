import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { localize } from '@/localization/localize';
import { ErrorReason } from './errorReason';
import type { ServiceResult } from './registrationResult';

/** The texts by which the account server's failures are recognised. They are never shown. */
export const errors = {
  accountExists: 'An account already exists for that email',
  codeExpired: 'Code has expired',
  invalidUsernameOrPassword: 'Invalid username or password',
  passwordResetCodeExpired: 'Password reset code has expired',
  tooManyLoginAttempts: 'Account is locked due to excessive login attempts',
  tooManyResetAttempts: 'Password reset functionality is locked due to excessive attempts',
  connection: 'Network request failed',
  invalidResetCode: 'Invalid email and code combination',
} as const;

/** The text to show for a failure reason; none for a code that the app doesn't know. */
export function parseAuthError(reason?: string): string | undefined {
  switch (reason) {
    case ErrorReason.PhoneTaken:
      return localize('LABEL')('This phone number already exists. Please login.');
    case ErrorReason.EmailTaken:
      return localize('LABEL')('This email already exists. Please login.');
    case ErrorReason.InvalidEmail:
    case ErrorReason.InvalidPassword:
      return localize('LABEL')('Invalid email or password');
    case ErrorReason.Connection:
      return localize('LABEL')('An error occurred, please check your connection and try again');
    case ErrorReason.TooManyFailedAttempts:
      return localize('LABEL')(
        'Account login is locked due to excessive failed attempts. Please try again in 30 minutes.',
      );
    case ErrorReason.Unknown:
    case ErrorReason.UnknownVersionCode:
      return localize('LABEL')('Something went wrong, please try again.');
    default:
      return undefined;
  }
}

/** The text of any caught failure, if it has one. */
export function messageForError(error: unknown): string | undefined {
  const message = (error as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' ? message : undefined;
}

export const isConnectionFailure = (error: unknown): boolean => messageForError(error) === errors.connection;

/** The code of any caught failure, if it has one; those of native modules do. */
export function codeForError(error: unknown): string | undefined {
  const code = (error as { code?: unknown } | null | undefined)?.code;
  return typeof code === 'string' ? code : undefined;
}

/** What a form shows for a failed request: the gateway's own words, if there are any. */
export function refusedResult(error: unknown, genericText?: string): ServiceResult & { success: false } {
  const { message: reason = genericText, code } = gatewayError(error) ?? {};
  return { success: false, reason, ...(code && { code }) };
}

/** What the gateway itself said about a failure. */
export function gatewayError(error: unknown): { message: string; code?: string } | undefined {
  const first = CombinedGraphQLErrors.is(error) ? error.errors[0] : undefined;
  if (!first) return undefined;
  const code = first.extensions?.code;
  return { message: first.message, ...(typeof code === 'string' && { code }) };
}
