/*
 * Decides whether a moment in the app leads to a rating request, and reports it to analytics. The
 * menu goes straight to the store; other triggers pass the feature flag, the month's history and
 * the phone's own availability check, and count as an open question in `whileAsking` from the
 * first of these checks on.
 */
import { storeReview } from '@/platform/storeReview';
import { analytics } from '../analytics/analytics';
import { getFeatures } from '../features/features';
import { openStorePath } from '../navigation/openStorePath';
import { whileAsking } from './ratingQuestion';
import { type ReviewTrigger, ratingEvents } from './reviewTriggers';
import type { TriggerHistory } from './triggerHistory';

export async function isInAppFeatureEnabled(): Promise<boolean> {
  return (await getFeatures()).isInAppRatingFeatureEnabled;
}

/**
 * Asks the user to rate the app: from the menu in the store at any time, else with the phone's own prompt, once
 * for each trigger and month.
 */
export async function appRating(
  fromMenu: boolean,
  trigger: ReviewTrigger,
  history: TriggerHistory,
): Promise<void> {
  if (fromMenu) {
    trackRating(trigger);
    return openStorePath();
  }
  return whileAsking(() => requestRating(trigger, history));
}

async function requestRating(trigger: ReviewTrigger, history: TriggerHistory): Promise<void> {
  const isEnabled = await isInAppFeatureEnabled();
  const hasAsked = (await history.getTriggerHistory()).has(trigger);
  if (!isEnabled || hasAsked || !(await storeReview.isAvailable())) return;
  try {
    const wasShown = await storeReview.requestReview();
    // Stored only after the request resolves, so one that throws leaves the trigger free to ask
    // again. One that resolves without being shown still uses up the trigger, but sends no event.
    await history.addTrigger(trigger);
    if (wasShown) trackRating(trigger);
  } catch (error) {
    console.error(`Error while prompting in app review ${JSON.stringify(error)}`);
  }
}

function trackRating(trigger: ReviewTrigger): void {
  // A trigger without an entry in `ratingEvents` gives undefined here and is not tracked.
  const event = ratingEvents[trigger]?.();
  if (event) analytics.trackEvent(event);
}
