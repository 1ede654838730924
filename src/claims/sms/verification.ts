import { analytics } from '@/services/analytics/analytics';
import { clientPromise } from '@/services/client/client';
import {
  SendSMSCode,
  SendSMSFailed,
  SMSVerificationFailed,
  SMSVerificationSucceeded,
  SubmitSMSCode,
} from './smsEvents';
import { sendCodeMutation, verifyCodeMutation } from './verification.graphql';

const options = { context: { realm: 'appInstall' }, fetchPolicy: 'no-cache' } as const;

/** Has a code sent to the line of this install; says whether it went out. */
export async function sendCode(): Promise<boolean> {
  analytics.trackEvent(SendSMSCode());
  try {
    const client = await clientPromise;
    const { data } = await client.mutate({
      mutation: sendCodeMutation,
      variables: { input: {} },
      ...options,
    });
    if (data?.sendVerificationCode?.success) return true;
    analytics.trackEvent(SendSMSFailed('Could not send SMS code'));
  } catch {
    analytics.trackEvent(SendSMSFailed('Server error'));
  }
  return false;
}

/** "sms": the gateway refused the code. "network": it couldn't be asked, and the code may well be right. */
export type VerificationFailure = 'sms' | 'network';

export async function verifyCode(code: string): Promise<'verified' | VerificationFailure> {
  analytics.trackEvent(SubmitSMSCode());
  try {
    const client = await clientPromise;
    const { data } = await client.mutate({
      mutation: verifyCodeMutation,
      variables: { input: { code } },
      ...options,
    });
    if (!data?.checkVerificationCode?.success) {
      analytics.trackEvent(SMSVerificationFailed('Could not verify code'));
      return 'sms';
    }
    analytics.trackEvent(SMSVerificationSucceeded());
    return 'verified';
  } catch {
    analytics.trackEvent(SMSVerificationFailed('Server error'));
    return 'network';
  }
}
