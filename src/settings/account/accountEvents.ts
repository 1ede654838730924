import type { AnalyticsEvent } from '@/services/analytics/events';

export const SignOutTappedEvent = (): AnalyticsEvent => ({ name: 'Account signout tapped' });
export const RegisterTappedEvent = (): AnalyticsEvent => ({ name: 'Account register tapped' });
export const VerifyEmailEvent = (): AnalyticsEvent => ({
  name: 'Account verify tapped',
  extras: { Which: 'Email' },
});
