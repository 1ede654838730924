import { pushMessaging } from '@/platform/pushMessaging';
import { ignore } from '@/services/helpers/ignore';
import {
  addNotificationOpenedListener,
  onNotification,
  onNotificationOpenedApp,
} from './notices/notificationListeners';
import type { OpenedNotice } from './notices/openedNotice';

/** Most starts bring no message: what one needs is loaded when it comes. */
const handleWith =
  (name: 'onBackgroundMessageReceived' | 'onBackgroundTask' | 'openNotice') =>
  async (message: OpenedNotice) =>
    (await import('./notices/messageHandlers'))[name](message);

/** In the background the system keeps the app alive until this has resolved. */
const runCommand = (message: OpenedNotice) =>
  handleWith('onBackgroundMessageReceived')(message).catch(ignore);
const open = (notice: OpenedNotice) => handleWith('openNotice')(notice).catch(ignore);

/** For Android's background task, which hears of a failure. */
export const runCommandInBackground = handleWith('onBackgroundTask');

const subscriptions: (() => void)[] = [];

/**
 * Runs the commands that push messages bring, and opens what notices are about. A message that arrives while the
 * app is in front needs no tap. A second call takes the place of the first, so that nothing runs twice.
 */
export function initializeNotifications(): void {
  for (const end of subscriptions.splice(0)) end();
  pushMessaging.setBackgroundMessageHandler(runCommand);
  subscriptions.push(
    onNotification(runCommand),
    addNotificationOpenedListener(open),
    onNotificationOpenedApp(open),
    onNotification(open),
  );
}
