/*
 * Makes the analytics events for taps in the settings. Each function returns a new object, so what
 * one tracker adds to an event can't reach the next tap.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';

/**
 * This event and the one for the privacy notice also carry the place of the tap; the others
 * consist of a name alone.
 */
export const TermsOfServiceTappedEvent = (): AnalyticsEvent => ({
  name: 'Terms of service tapped',
  extras: { From: 'Settings' },
});
export const PrivacyNoticeTappedEvent = (): AnalyticsEvent => ({
  name: 'Privacy notice tapped',
  extras: { From: 'Settings' },
});
export const NotificationsSettingTappedEvent = (): AnalyticsEvent => ({
  name: 'Notifications setting tapped',
});
export const RemoteSupportSettingTappedEvent = (): AnalyticsEvent => ({
  name: 'Remote support setting tapped',
});
export const AccountTappedEvent = (): AnalyticsEvent => ({ name: 'Account tapped' });
export const SendDiagnosticsSettingTappedEvent = (): AnalyticsEvent => ({
  name: 'Send diagnostics setting tapped',
});
export const SendDiagnosticsButtonTappedEvent = (): AnalyticsEvent => ({
  name: 'Send diagnostics button tapped',
});
export const HouseholdShareEvent = (): AnalyticsEvent => ({ name: 'Household share tapped' });
