/*
 * Builds the analytics events for the two answers of the survey.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';
import { intercomAnalyticsTracker } from '@/services/analytics/intercomAnalyticsTracker';

/**
 * Goes to the extra tracker as well, unlike the reason.
 */
export const NPSRatingSubmitted = (sourceEvent: string, rating: number): AnalyticsEvent => ({
  name: 'NPS rating submitted',
  extras: { 'Source event': sourceEvent, Rating: rating },
  extraTrackers: [intercomAnalyticsTracker],
});

/**
 * Repeats the rating, so the reason can be read without the other event.
 */
export const NPSReasonSubmitted = (sourceEvent: string, rating: number, reason: string): AnalyticsEvent => ({
  name: 'NPS reason submitted',
  extras: { 'Source event': sourceEvent, Rating: rating, Reason: reason },
});
