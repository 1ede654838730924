/*
 * Registers or signs in, by mode, and turns the reason for a refusal into one that the form can
 * show.
 */
import { parseAuthError } from '@/services/account/authErrors';
import type { ServiceResult } from '@/services/account/registrationResult';
import { registerSeverCoreUser } from '@/services/account/serverCore';

export async function enterServerCore(
  mode: 'register' | 'signIn',
  { email, password, phoneNumber }: { email: string; password: string; phoneNumber: string },
): Promise<ServiceResult> {
  // The email is trimmed, the password goes as typed, since spaces may belong to it. A rejected
  // call isn't caught here and reaches the caller.
  const outcome = await registerSeverCoreUser(email.trim(), password, mode, phoneNumber);
  return outcome.success ? outcome : { success: false, reason: parseAuthError(outcome.reason) };
}
