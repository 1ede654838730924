/*
 * Draws the notifications row unless the tenant hides it, and leads a press to where the
 * permission can be changed. Android goes straight to the system's settings for the app. An iPhone
 * shows the system's question the first time and opens the settings from then on, which a stored
 * mark tells apart.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { startApplicationSettingsNotificationActivity } from '@/platform/androidSettings';
import { links } from '@/platform/links';
import { isIOS } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { askForNotifications } from '@/services/permissions/askForNotifications';
import { NOTIFICATION_PERMISSION_KEY } from '@/services/permissions/notificationPermission';
import {
  PushNotificationPermissionDeniedEvent,
  PushNotificationPermissionGrantedEvent,
} from '@/services/permissions/permissionEvents';
import { getValue, storeValue } from '@/services/storage/storedValues';
import { SettingsDetailItem } from '../list/SettingsDetailItem';
import { NotificationsSettingTappedEvent } from '../list/settingsEvents';

export const NotificationSettingsListItem = () =>
  whiteLabelConfiguration.hideNotificationSettings ? null : (
    <SettingsDetailItem title={localize('LABEL')('Notifications')} onPress={openNotificationSettings} />
  );

function openNotificationSettings(): void {
  if (isIOS) askOrOpenSettings().catch(ignore);
  else startApplicationSettingsNotificationActivity();
  // Counted without waiting for the iPhone's answer, so it says that the row was tapped and
  // nothing about the permission.
  analytics.trackEvent(NotificationsSettingTappedEvent());
}

/** An iPhone asks only once; after that its settings decide. */
async function askOrOpenSettings(): Promise<void> {
  if ((await getValue(NOTIFICATION_PERMISSION_KEY)) === 'shown') return links.openSettings();
  const answer = askForNotifications();
  // Written while the question may still be open, so the mark doesn't depend on an answer. If the
  // writing fails, the next tap takes the asking path once more.
  storeValue(NOTIFICATION_PERMISSION_KEY, 'shown').catch(ignore);
  const isAllowed = await answer;
  const Event = isAllowed ? PushNotificationPermissionGrantedEvent : PushNotificationPermissionDeniedEvent;
  analytics.trackEvent(Event('PushNotificationPermissionScreen'));
}
