/*
 * Shows an alert that can't be cancelled and whose single button opens the store. Pressing it
 * records the event, starts opening the store and raises the alert again, so the two functions
 * call each other for as long as the user keeps pressing.
 */
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { analytics } from '@/services/analytics/analytics';
import { openStorePath } from '@/services/navigation/openStorePath';
import { AppUpdateShownEvent } from './updateEvents';

/** Leads to the store and nowhere else: the alert is back when the user returns. */
export function showForceUpdateAlert({ message }: { message: string }): void {
  systemAlert.alert(
    localize('TITLE')('Update required'),
    message,
    [{ text: localize('BUTTON')('Go to App Store'), onPress: () => onPressAction(message) }],
    { cancelable: false },
  );
}

function onPressAction(message: string): void {
  analytics.trackEvent(AppUpdateShownEvent({ type: 'Forced', result: 'Redirect to store' }));
  void openStorePath();
  // Runs without waiting for the store, so the alert is already up when the user comes back.
  showForceUpdateAlert({ message });
}
