import type { Features } from '@/config/features/featureTypes';
import { getFeatures } from '../features/features';
import { ignore } from '../helpers/ignore';
import {
  getMonthlyLaunchCount,
  getSavedMonth,
  saveCurrentMonth,
  saveMonthlyLaunchCount,
  saveMonthlySpeedCheckCount,
} from './launchCounts';
import type { ReviewTrigger } from './reviewTriggers';
import type { TriggerHistory } from './triggerHistory';

/** Asks for a rating once the app has run for as long as the server says, in seconds. */
export async function startSessionDurationCounter(history: TriggerHistory): Promise<void> {
  const seconds = (await thresholds())?.averageSessionInSeconds;
  if (!seconds || !Number.isInteger(seconds) || seconds < 0) return;
  let elapsed = 0;
  const timer = setInterval(() => {
    elapsed += 1;
    if (elapsed < seconds) return;
    clearInterval(timer);
    ask('average session spent', history);
  }, 1000);
}

/** Asks at one launch of a month, which the server names; a new month starts all counts anew. */
export async function triggerAppRating(history: TriggerHistory): Promise<void> {
  const savedMonth = await getSavedMonth();
  const launches = await getMonthlyLaunchCount();
  if (savedMonth === new Date().getMonth()) {
    if ((await thresholds())?.monthlyAppLaunchCount === launches) ask('monthly app launch', history);
    return;
  }
  saveCurrentMonth();
  saveMonthlyLaunchCount('0');
  saveMonthlySpeedCheckCount('0');
  await history
    .resetTriggerHistory()
    .catch((error) => console.error(`Error resetting trigger history ${JSON.stringify(error)}`));
}

async function thresholds(): Promise<Features['inAppRatingThresold']> {
  try {
    return (await getFeatures()).inAppRatingThresold;
  } catch (error) {
    console.error('Error ', error);
    return null;
  }
}

/** Few starts ask, so what asks is loaded then. */
const ask = (trigger: ReviewTrigger, history: TriggerHistory): void => {
  import('./appRating').then(({ appRating }) => appRating(false, trigger, history)).catch(ignore);
};
