/*
 * Builds the analytics event that tells which carrier was chosen.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';

export const CarrierSelectedEvent = (carrierKey: string): AnalyticsEvent => ({
  name: 'Carrier selected',
  extras: { Which: carrierKey },
});
