/*
 * Builds the event for a failed sign-on to the portal.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';

/**
 * An empty message is left out, but a code of 0 is kept.
 */
export const QBHLoginErrorEvent = (message?: string, code?: string | number): AnalyticsEvent => ({
  name: 'QBH login error',
  extras: { ...(message && { Message: message }), ...(code !== undefined && { Code: code }) },
});
