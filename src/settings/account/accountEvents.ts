/*
 * Builds the analytics events for the account pages. Each is a function, so a caller gets a new
 * object for each tap.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';
import { intercomAnalyticsTracker } from '@/services/analytics/intercomAnalyticsTracker';

export const SignOutTappedEvent = (): AnalyticsEvent => ({ name: 'Account signout tapped' });
export const RegisterTappedEvent = (): AnalyticsEvent => ({ name: 'Account register tapped' });
export const VerifyEmailEvent = (): AnalyticsEvent => ({
  name: 'Account verify tapped',
  extras: { Which: 'Email' },
});
export const SendCodeEvent = (): AnalyticsEvent => ({ name: 'Send code tapped', extras: { Which: 'Email' } });
/**
 * `Result` is sent along as an extra, and the Intercom tracker is named in addition for this event
 * alone.
 */
export const EmailVerificationEvent = (Result: boolean): AnalyticsEvent => ({
  name: 'Verify tapped',
  extras: { Which: 'Email', Result },
  extraTrackers: [intercomAnalyticsTracker],
});
