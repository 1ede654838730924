import { localize } from '@/localization/localize';
import { RNLocalNotifications } from '@/platform/localNotices';
import { isIOS } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { NOTIFICATION_PERMISSION_KEY } from '@/services/permissions/notificationPermission';
import { getValue, storeValue } from '@/services/storage/storedValues';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';

const button = localize('BUTTON');

/** Nothing while the answer is still open. */
type Answer = boolean | undefined;

const showDenialAlert = () =>
  new Promise<Answer>((resolve) =>
    showBlockingAlert(
      localize('TITLE')('Notifications Permission Denied'),
      localize('LABEL')(
        'This permission is required for app to remind you about backup. Please enable it from Settings.',
      ),
      { text: button('Cancel'), onPress: () => resolve(false) },
      {
        text: button('Settings'),
        onPress() {
          resolve(undefined);
          RNLocalNotifications.openSettings();
        },
      },
    ),
  );

async function askUser(): Promise<Answer> {
  if ((await getValue(NOTIFICATION_PERMISSION_KEY)) === 'shown') return showDenialAlert();
  storeValue(NOTIFICATION_PERMISSION_KEY, 'shown').catch(ignore);
  return new Promise((resolve) => RNLocalNotifications.requestNotificationPermission(resolve));
}

/** One question at a time: the system's own makes the app inactive and active again, which would ask anew. */
let isAsking = false;

async function requestIOSNotificationPermission(): Promise<Answer> {
  const status = await new Promise((resolve) =>
    RNLocalNotifications.checkNotificationPermission((_error, answer) => resolve(answer)),
  );
  if (status === 'authorized') return true;
  if (isAsking) return undefined;
  isAsking = true;
  return askUser().finally(() => {
    isAsking = false;
  });
}

/** Whether a schedule can be kept: an iPhone reminds by a notice, Android needs none. */
export const requestNotificationPermission = async (): Promise<Answer> =>
  isIOS ? requestIOSNotificationPermission() : true;
