/*
 * Builds the analytics events of the onboarding as plain objects, so that their names and extras
 * stay in one place; sending them is up to the caller.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';

/**
 * One object shared by three events, so it must not be changed.
 */
const from = { From: 'Onboarding' };

/**
 * Pages count from 0.
 */
export const OnboardingScreenSwipedEvent = (page: number): AnalyticsEvent => ({
  name: 'Onboarding swiped',
  extras: { position: page },
});
export const LetsGetStartedEvent = (): AnalyticsEvent => ({ name: "Let's get started tapped" });
export const TermsOfServiceTappedEvent = (): AnalyticsEvent => ({
  name: 'Terms of service tapped',
  extras: from,
});
export const PrivacyNoticeTappedEvent = (): AnalyticsEvent => ({
  name: 'Privacy notice tapped',
  extras: from,
});
export const UserAnalyticsTappedEvent = (): AnalyticsEvent => ({
  name: 'User analytics tapped',
  extras: from,
});
