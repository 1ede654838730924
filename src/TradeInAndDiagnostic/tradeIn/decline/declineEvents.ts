/*
 * Analytics events for declining an offer: one for how the request ended, one for the reason
 * given.
 */
import type { OfferRejectReason } from '@/config/gatewayTypes';
import type { AnalyticsEvent } from '@/services/analytics/events';

export const DeclineOfferRequestedEvent = (result: 'Cancelled' | 'Declined'): AnalyticsEvent => ({
  name: 'Decline trade-in offer requested',
  extras: { Result: result },
});

/**
 * Tracked by DeclineOfferScreen before the rejection is sent.
 */
export const DeclineReasonSelected = (reason: OfferRejectReason): AnalyticsEvent => ({
  name: 'Trade-in offer declined',
  extras: { Reason: reason },
});
