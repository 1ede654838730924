import { isConnectionFailure, parseAuthError } from '@/services/account/authErrors';
import { ErrorReason } from '@/services/account/errorReason';

/** What the user reads when a choice couldn't be stored or sent. */
export const failureText = (error?: unknown): string | undefined =>
  parseAuthError(isConnectionFailure(error) ? ErrorReason.Connection : ErrorReason.Unknown);
