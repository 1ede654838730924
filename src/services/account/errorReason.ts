/** Why a sign-in or a registration failed; the gateway's error codes have the same values. */
export const ErrorReason = {
  InvalidPassword: 'invalid_password',
  InvalidEmail: 'invalid_email',
  EmailTaken: 'email_taken',
  Unknown: 'unknown',
  Connection: 'connection',
  TooManyFailedAttempts: 'too_many_failed_attempts',
  UnknownVersionCode: 'unknown_version_code',
  PhoneTaken: 'phone_taken',
} as const;

export type ErrorReason = (typeof ErrorReason)[keyof typeof ErrorReason];
