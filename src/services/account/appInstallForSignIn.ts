import type { CarrierConfiguration } from '@/config/tenantTypes';
import { storePromise } from '../appStore';
import { getCarrier, getCarrierId } from '../carrier';
import { getAccessToken } from '../client/realmTokens';
import { ignore } from '../helpers/ignore';
import { runSignIn, teardownSettled } from '../registration/ending';
import { registerNewAppInstall } from '../registration/registerAppInstall';
import { parseAuthError } from './authErrors';
import { type RegistrationOutcome, type ServiceResult, unknown } from './registrationResult';

let takenBack: string | undefined;

/** Whether a failed attempt has taken this install back: the registration state tells of it until the next one. */
export const isTakenBack = (appInstallId: string): boolean => appInstallId === takenBack;

/**
 * Registers this phone for a sign-in or a sign-up, unless it is registered already. The answer is what to call
 * when the attempt fails: it takes back the install that this call made, and no other. Null when there is none.
 */
export async function prepareAppInstall(lineNumber?: string): Promise<(() => void) | null> {
  await teardownSettled();
  const store = await storePromise;
  // After a failed attempt the state still tells of the install that was taken back with its tokens.
  const hasInstall = await getAccessToken(store.getState().registration, 'appInstall');
  if (hasInstall || !lineNumber) return ignore;
  const isRegistered = await registerNewAppInstall(lineNumber, await getCarrierId()).catch(() => false);
  if (!isRegistered) return null;
  return () => {
    const { registration } = store.getState();
    if (registration.registered) takenBack = registration.appInstall.id;
    store.dispatch({ type: 'REGISTRATION/CLEANUP_APP_INSTALL' });
  };
}

/**
 * Runs what a form has started, with the install that it needs, and answers with what the form shows. The attempt
 * gets the carrier whose form it was: registering the install may select another one.
 */
export const attemptWithAppInstall = (
  lineNumber: string | undefined,
  attempt: (carrier: CarrierConfiguration) => Promise<RegistrationOutcome>,
): Promise<ServiceResult> =>
  runSignIn(async () => {
    const carrier = await getCarrier().catch(() => null);
    const takeBackInstall = carrier && (await prepareAppInstall(lineNumber).catch(() => null));
    if (!takeBackInstall) return { success: false, reason: parseAuthError(unknown.reason) };
    const outcome = await attempt(carrier).catch(() => unknown);
    if (outcome.success) return { success: true };
    takeBackInstall();
    return { success: false, reason: parseAuthError(outcome.reason) };
  });
