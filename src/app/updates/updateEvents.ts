/*
 * Builds the analytics event for an answered update alert, limiting both fields to known values.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';

interface Answer {
  type: 'Forced' | 'Recommended';
  result: 'Redirect to store' | 'Dismissed';
}

export const AppUpdateShownEvent = ({ type, result }: Answer): AnalyticsEvent => ({
  name: 'App update shown',
  extras: { Type: type, Result: result },
});
