/*
 * Decides whether the survey is due and records its answers. The date stored with a rating is what
 * later checks read, so submitting a score is what starts the quiet time.
 */
import { useEffect, useState } from 'react';
import type { Features } from '@/config/features/featureTypes';
import { storageKeys } from '@/config/storageKeys';
import { analytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import { ageOf } from '@/services/helpers/ageOf';
import { ignore } from '@/services/helpers/ignore';
import { getValue, storeValue } from '@/services/storage/storedValues';
import { NPSRatingSubmitted, NPSReasonSubmitted } from './npsEvents';

/**
 * In milliseconds. An age of exactly 365 days is still quiet; one millisecond more is not.
 */
const quietTime = 365 * 24 * 60 * 60 * 1000;

/** Whoever gave a rating isn't asked again for a year. */
export async function shouldShowNPSModal({ isNPSFeatureEnabled }: Features): Promise<boolean> {
  // Where the feature is off, storage isn't read at all.
  if (!isNPSFeatureEnabled) return false;
  const submitted = await getValue(storageKeys.npsSubmissionDate);
  return submitted === null || ageOf(Date.parse(submitted)) > quietTime;
}

/**
 * False until the first check is done, so nothing shows too early.
 */
export function useShouldShowNPS(): boolean {
  const [shouldShow, setShouldShow] = useState(false);
  const features = useFeatures();
  // At every render: a rating that was given on another screen counts here, too.
  useEffect(() => {
    // An unchanged answer causes no further render, which keeps this from looping. If the check
    // fails, the last answer stays.
    shouldShowNPSModal(features).then(setShouldShow, ignore);
  });
  return shouldShow;
}

interface Score {
  sourceEvent: string;
  rating: number;
}

export function submitNPSScore({ sourceEvent, rating }: Score): void {
  analytics.trackEvent(NPSRatingSubmitted(sourceEvent, rating));
  // Stored with the score and not with the reason, so a user who closes the survey in between
  // isn't asked again either.
  storeValue(storageKeys.npsSubmissionDate, new Date().toISOString()).catch(ignore);
}

export function submitNPSReason({ sourceEvent, rating, reason }: Score & { reason: string }): void {
  analytics.trackEvent(NPSReasonSubmitted(sourceEvent, rating, reason));
}
