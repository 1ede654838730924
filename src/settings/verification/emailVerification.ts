/*
 * Sends the two requests of the email verification and turns their outcomes into plain values.
 * Failures of the requests don't reach the caller as exceptions: a send becomes true or false, a
 * check becomes a `Verification` with an error code. `verifyCode` builds on the check, and also
 * refreshes the install's info and updates the store.
 */
import { gatewayError } from '@/services/account/authErrors';
import { analytics } from '@/services/analytics/analytics';
import { storePromise } from '@/services/appStore';
import { clientPromise } from '@/services/client/client';
import { refreshAppInstallInfo } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { EmailVerificationEvent, SendCodeEvent } from '../account/accountEvents';
import { CHECK_EMAIL_VERIFICATION_CODE, SEND_EMAIL_VERIFICATION_CODE } from './verification.graphql';

interface Verification {
  verified: boolean;
  whitelisted: boolean;
  /** The gateway's code. */
  error?: string;
}

/**
 * Spread into both mutations, so that they run in the same realm and leave their results out of
 * Apollo's cache.
 */
const asUser = { context: { realm: 'user' }, fetchPolicy: 'no-cache' } as const;

/**
 * The default also applies when undefined is passed, so a failure without a gateway code still
 * carries an error that `verifyCode` can test for.
 */
const failed = (error = 'Unknown error'): Verification => ({ verified: false, whitelisted: false, error });

/** Says whether the code is on its way; it never fails. */
export async function sendEmailVerificationCode(installId: string): Promise<boolean> {
  analytics.trackEvent(SendCodeEvent());
  // Only a string made up of digits passes: '42' becomes 42, while '4a2', which parseInt would
  // read as 4, becomes null.
  const appInstallId = /^\d+$/.test(installId) ? Number(installId) : null;
  if (appInstallId === null) console.error('Could not parseInt appInstallId');
  try {
    const client = await clientPromise;
    const { data } = await client.mutate({
      mutation: SEND_EMAIL_VERIFICATION_CODE,
      variables: { input: { appInstallId } },
      ...asUser,
    });
    return data?.sendEmailVerificationCode?.success ?? false;
  } catch {
    return false;
  }
}

async function checkEmailVerificationCode(code: string): Promise<Verification> {
  try {
    const client = await clientPromise;
    const { data } = await client.mutate({
      mutation: CHECK_EMAIL_VERIFICATION_CODE,
      variables: { input: { code } },
      ...asUser,
    });
    const user = data?.checkEmailVerificationCode?.user;
    // An answer without a user tells nothing about the code, so it counts as a failure and isn't
    // tracked as an attempt.
    if (!user) return failed();
    const verified = user.emailVerified ?? false;
    analytics.trackEvent(EmailVerificationEvent(verified));
    return { verified, whitelisted: user.whitelisted ?? false };
  } catch (error) {
    return failed(gatewayError(error)?.code);
  }
}

export async function verifyCode(code: string): Promise<Verification> {
  const store = await storePromise;
  const result = await checkEmailVerificationCode(code);
  // Leaves the store as it was: a mistyped code or a lost connection must not overwrite the user's
  // recorded state with false.
  if (result.error) return result;
  // The gateway has recorded it by now, whatever becomes of this request.
  if (result.verified) await refreshAppInstallInfo().catch(ignore);
  store.dispatch({
    type: 'REGISTRATION/VERIFY_USER',
    verified: result.verified,
    whitelisted: result.whitelisted,
  });
  return result;
}
