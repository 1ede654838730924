import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { links } from '@/platform/links';
import { selectByPlatform } from '@/platform/operatingSystem';
import { storeReview } from '@/platform/storeReview';
import { analytics } from '../analytics/analytics';
import { getFeatures } from '../features/features';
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
  isFromMenu: boolean,
  trigger: ReviewTrigger,
  history: TriggerHistory,
): Promise<void> {
  if (isFromMenu) {
    trackRating(trigger);
    return openStore();
  }
  const isEnabled = await isInAppFeatureEnabled();
  const hasAsked = (await history.getTriggerHistory()).has(trigger);
  if (!isEnabled || hasAsked || !(await storeReview.isAvailable())) return;
  try {
    const wasShown = await storeReview.requestReview();
    await history.addTrigger(trigger);
    if (wasShown) trackRating(trigger);
  } catch (error) {
    console.error(`Error while prompting in app review ${JSON.stringify(error)}`);
  }
}

function trackRating(trigger: ReviewTrigger): void {
  const event = ratingEvents[trigger]?.();
  if (event) analytics.trackEvent(event);
}

async function openStore(): Promise<void> {
  const { storePath, appStorePath = '', playStorePath = '' } = whiteLabelConfiguration;
  const url = storePath || selectByPlatform({ android: playStorePath, ios: appStorePath });
  try {
    const isSupported = await links.canOpenURL(url);
    await links
      .openURL(url)
      .catch((error) => console.error(`Unable to openUrl ${JSON.stringify(error)} ${isSupported}`));
  } catch (error) {
    console.error(`An error occurred ${JSON.stringify(error)}`);
  }
}
