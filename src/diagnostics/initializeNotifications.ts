import { addNotificationOpenedListener } from '@/platform/localNotices';
import { pushMessaging } from '@/platform/pushMessaging';
import { ignore } from '@/services/helpers/ignore';
import { firstScreenShown } from '@/services/navigation/firstScreenShown';
import type { OpenedNotice } from './notices/openedNotice';

/** Most starts bring no message: what one needs is loaded when it comes. Nobody waits for it or hears of failures. */
const handleWith = (name: 'onBackgroundMessageReceived' | 'openNotice') => async (message: OpenedNotice) => {
  import('./notices/messageHandlers').then((handlers) => handlers[name](message)).catch(ignore);
};

const runCommand = handleWith('onBackgroundMessageReceived');
const open = handleWith('openNotice');
const subscriptions: (() => void)[] = [];

/**
 * Runs the commands that push messages bring, and opens what notices are about. A message that arrives while the
 * app is in front needs no tap. A second call takes the place of the first, so that nothing runs twice.
 */
export function initializeNotifications(): void {
  for (const end of subscriptions.splice(0)) end();
  pushMessaging.setBackgroundMessageHandler(runCommand);
  subscriptions.push(
    pushMessaging.onMessage(runCommand),
    addNotificationOpenedListener(open),
    onNotificationOpenedApp(open),
    pushMessaging.onMessage(open),
  );
}

/** Hears the tap that started the app, once there is a screen to open, and those that bring it to the front. */
function onNotificationOpenedApp(callback: (notice: OpenedNotice) => void): () => void {
  pushMessaging
    .getInitialNotification()
    .then(async (notice) => {
      if (!notice) return;
      await firstScreenShown();
      callback(notice);
    })
    .catch(ignore);
  return pushMessaging.onNotificationOpenedApp(callback);
}
