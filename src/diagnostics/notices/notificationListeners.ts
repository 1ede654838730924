import { pushMessaging } from '@/platform/pushMessaging';
import { ignore } from '@/services/helpers/ignore';
import { firstScreenShown } from '@/services/navigation/firstScreenShown';
import type { OpenedNotice } from './openedNotice';

// Each of these returns the end of its subscription.

export { addNotificationOpenedListener } from '@/platform/localNotices';

export type NoticeListener = (notice: OpenedNotice) => void;

/** Hears the messages that arrive while the app is in front. */
export const onNotification = (callback: NoticeListener): (() => void) => pushMessaging.onMessage(callback);

/** Hears the tap that started the app, once there is a screen to open, and those that bring it to the front. */
export function onNotificationOpenedApp(callback: NoticeListener): () => void {
  let hasEnded = false;
  pushMessaging
    .getInitialNotification()
    .then(async (notice) => {
      if (!notice) return;
      await firstScreenShown();
      if (!hasEnded) callback(notice);
    })
    .catch(ignore);
  const end = pushMessaging.onNotificationOpenedApp(callback);
  return () => {
    hasEnded = true;
    end();
  };
}
