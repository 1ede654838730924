import { ErrorReason } from './errorReason';

/** How a sign-in or a registration ended. A reason may also be a code of the gateway that the app doesn't know. */
export type RegistrationOutcome = { success: true } | { success: false; reason: string };

const failure = (reason: ErrorReason) => ({ success: false, reason }) as const;

export const success = { success: true } as const;
export const unknown = failure(ErrorReason.Unknown);
export const invalidPassword = failure(ErrorReason.InvalidPassword);
export const emailTaken = failure(ErrorReason.EmailTaken);
export const connection = failure(ErrorReason.Connection);
export const tooManyAttempts = failure(ErrorReason.TooManyFailedAttempts);

/** What the forms get: the reason is the text to show, if there is one for it; the code is the gateway's. */
export type ServiceResult = { success: true } | { success: false; reason?: string; code?: string };
