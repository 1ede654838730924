/*
 * Offers an optional update, unless the user dismissed such an offer within the last 14 days. The
 * time of the dismissal is kept in storage, where it outlasts a restart, and is read before each
 * alert. Both buttons report to analytics, but only Dismiss starts the quiet time.
 */
import { storageKeys } from '@/config/storageKeys';
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { analytics } from '@/services/analytics/analytics';
import { ageOf } from '@/services/helpers/ageOf';
import { ignore } from '@/services/helpers/ignore';
import { hasFields, isNumber } from '@/services/helpers/json';
import { openStorePath } from '@/services/navigation/openStorePath';
import { getJson } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';
import { AppUpdateShownEvent } from './updateEvents';

/**
 * 14 days in milliseconds: 1,209,600,000.
 */
const quietTime = 14 * 24 * 60 * 60 * 1000;

/** Answers whether the alert was due and is shown now. */
export async function showRecommendedUpdate({ message }: { message: string }): Promise<boolean> {
  if (!(await shouldShowRecommendedUpdate())) return false;
  const button = localize('BUTTON');
  systemAlert.alert(
    localize('TITLE')('App Update Available'),
    message,
    [
      { text: button('Dismiss'), style: 'cancel', onPress: onDismissAction },
      { text: button('Update'), style: 'default', onPress: onUpdateAction },
    ],
    { cancelable: false },
  );
  // Says that the alert is up, not that the user has answered it.
  return true;
}

/**
 * Stores no timestamp, so a user who goes to the store without updating is reminded at the next
 * start.
 */
function onUpdateAction(): void {
  analytics.trackEvent(AppUpdateShownEvent({ type: 'Recommended', result: 'Redirect to store' }));
  void openStorePath();
}

function onDismissAction(): void {
  analytics.trackEvent(AppUpdateShownEvent({ type: 'Recommended', result: 'Dismissed' }));
  void dismissRecommendedAppUpdate();
}

/** A dismissed alert stays away for 14 days. */
async function shouldShowRecommendedUpdate(): Promise<boolean> {
  const lastDismissed = await getTimestamp();
  // No record means never dismissed, so the alert is due. An age of exactly 14 days still counts
  // as quiet; it has to be more.
  return lastDismissed === undefined || ageOf(lastDismissed) > quietTime;
}

/** A dismissal that can't be stored only brings the alert back sooner. */
const dismissRecommendedAppUpdate = () => saveTimestamp().catch(ignore);

/**
 * The stored shape has to match the check in getTimestamp, or the dismissal won't be recognised.
 */
const saveTimestamp = (): Promise<void> =>
  storeValue(storageKeys.recommendedAppUpdate, JSON.stringify({ lastDismissed: Date.now() }));

async function getTimestamp(): Promise<number | undefined> {
  const stored = await getJson(
    storageKeys.recommendedAppUpdate,
    hasFields({ lastDismissed: isNumber }),
    null,
  );
  // A null result becomes undefined, which shouldShowRecommendedUpdate takes as never dismissed.
  return stored?.lastDismissed;
}
