/*
 * Builds the analytics events around filing a claim. The functions only turn their arguments into
 * plain objects; sending them is up to the caller.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';
import { intercomAnalyticsTracker } from '@/services/analytics/intercomAnalyticsTracker';

const extraTrackers = [intercomAnalyticsTracker];

export const StartClaimEvent = (integration: string): AnalyticsEvent => ({
  name: 'Start claim',
  extras: { Which: integration },
  extraTrackers,
});

/**
 * `Which` holds the place here, but the integration in the start event and the question in the
 * survey event, so it can only be read together with the name.
 */
export const VisitedFileAClaimFromLocation = (place: string): AnalyticsEvent => ({
  name: 'Visited file a claim',
  extras: { Which: place },
  extraTrackers,
});

export const FileAClaimContactUsEvent = (url: string): AnalyticsEvent => ({
  name: 'Contact us tapped',
  extras: { From: 'File a claim', Url: url },
});

interface SurveyAnswer {
  /** In English, whatever the user reads. */
  question: string;
  rating?: number;
  result?: string;
  claimNumber?: string;
  integration?: string;
}

/**
 * An answer that isn't given keeps its key with the value undefined.
 */
export const ClaimSurveyInputEvent = ({
  question,
  rating,
  result,
  claimNumber,
  integration,
}: SurveyAnswer): AnalyticsEvent => ({
  name: 'Claim survey submitted',
  extras: {
    Which: question,
    Rating: rating,
    Result: result,
    'Claim number': claimNumber,
    Integration: integration,
  },
});
