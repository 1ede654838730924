/*
 * Builds the analytics events for the steps of a deletion: started by the button, continued after
 * the right word, completed with a result.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';

export const DeleteAccountStartedEvent = (): AnalyticsEvent => ({ name: 'Delete account started' });
export const DeleteAccountContinuedEvent = (): AnalyticsEvent => ({ name: 'Delete account continued' });
export const DeleteAccountCompletedEvent = (
  Result: 'Cancelled' | 'Failed' | 'Succeeded',
): AnalyticsEvent => ({
  name: 'Delete account completed',
  extras: { Result },
});
