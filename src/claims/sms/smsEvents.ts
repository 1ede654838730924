/*
 * Builds the analytics events for sending and checking a code, which `verification.ts` tracks.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';

export const SendSMSCode = (): AnalyticsEvent => ({ name: 'Send SMS verification code' });
/**
 * The error is one of two fixed texts: "Could not send SMS code" for an answer without success,
 * "Server error" for a request that threw.
 */
export const SendSMSFailed = (error: string): AnalyticsEvent => ({
  name: 'Send SMS failed',
  extras: { error },
});
export const SubmitSMSCode = (): AnalyticsEvent => ({ name: 'Submit SMS verification code' });
export const SMSVerificationSucceeded = (): AnalyticsEvent => ({ name: 'SMS verification succeeded' });
export const SMSVerificationFailed = (error: string): AnalyticsEvent => ({
  name: 'SMS verification failed',
  extras: { error },
});
