import * as Notifications from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { appState } from '../appState';
import { backgroundTaskNamed } from '../backgroundTasks';
import { neverTells, rejects } from '../native/unavailable';
import { isAndroid } from '../operatingSystem';
import { checkNotifications, requestNotifications } from '../permissions/notices';
import type { PushMessage, PushMessaging, PushRegistration } from '.';
import { backgroundMessageTaskName } from './backgroundTaskName';
import { isPush, messageOf, messageOfTask, openedLocalNotice } from './messages';
import { permissionNumber } from './permissionNumber';

const taskName = 'pushMessage';
const ignore = () => undefined;

const messageListeners = new Set<(message: PushMessage) => void>();
const registrationListeners = {
  register: new Set<(token: string) => void>(),
  registrationError: new Set<(error: Error) => void>(),
};

const deviceToken = async (): Promise<string> => (await Notifications.getDevicePushTokenAsync()).data;

/** An iPhone registers for remote notices once it may show them. */
async function register(): Promise<void> {
  try {
    if (isAndroid || permissionNumber[await checkNotifications()] <= 0) return;
    const token = await deviceToken();
    for (const listener of registrationListeners.register) listener(token);
  } catch (error) {
    for (const listener of registrationListeners.registrationError) listener(error as Error);
  }
}

async function requestPermission() {
  const permission = permissionNumber[await requestNotifications()];
  void register();
  return permission;
}

/** Android tells the token again each time that it is asked for, and some listeners ask for it. */
function onNewToken(listener: (token: string) => void): () => void {
  let last: string | undefined;
  const subscription = Notifications.addPushTokenListener(({ data: token }) => {
    if (token === last) return;
    last = token;
    listener(token);
  });
  return () => subscription.remove();
}

export const systemMessaging: PushMessaging = {
  // An iPhone's token is of another service, and comes with its registration.
  getToken: isAndroid ? deviceToken : rejects('The messaging service'),
  onTokenRefresh: isAndroid ? onNewToken : neverTells,

  onMessage(listener) {
    // The app in front deals with a message itself; only its own notices are shown.
    Notifications.setNotificationHandler({
      async handleNotification(notice) {
        const isShown = !isPush(notice);
        return {
          shouldShowBanner: isShown,
          shouldShowList: isShown,
          shouldPlaySound: isShown,
          shouldSetBadge: false,
        };
      },
    });
    messageListeners.add(listener);
    const subscription = Notifications.addNotificationReceivedListener((notice) => {
      if (isPush(notice)) listener(messageOf(notice));
    });
    return () => {
      messageListeners.delete(listener);
      subscription.remove();
    };
  },

  setBackgroundMessageHandler(handler) {
    // The task also runs while the app is in front. Only an iPhone's silent messages come no other way then.
    defineTask<Notifications.NotificationTaskPayload>(taskName, async ({ data, error }) => {
      const message = error ? undefined : messageOfTask(data);
      if (!message) return;
      const inBackground = backgroundTaskNamed<PushMessage>(backgroundMessageTaskName) ?? handler;
      if (appState.current() !== 'active') await inBackground(message);
      else if (!isAndroid && !message.notification)
        for (const listener of messageListeners) listener(message);
    });
    Notifications.registerTaskAsync(taskName).catch(ignore);
  },

  async getInitialNotification() {
    const notice = Notifications.getLastNotificationResponse()?.notification;
    if (!notice) return null;
    Notifications.clearLastNotificationResponse();
    return isPush(notice) ? messageOf(notice) : (openedLocalNotice(notice) as unknown as PushMessage);
  },

  onNotificationOpenedApp(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
      if (isPush(notification)) listener(messageOf(notification));
    });
    return () => subscription.remove();
  },

  requestPermission,
  hasPermission: async () => permissionNumber[await checkNotifications()],
};

export const systemRegistration: PushRegistration = {
  addListener(event: keyof typeof registrationListeners, listener: (value: never) => void) {
    const listeners = registrationListeners[event] as Set<typeof listener>;
    listeners.add(listener);
    if (event === 'register') void register();
    return { remove: () => void listeners.delete(listener) };
  },
  async requestPermissions() {
    const isAllowed = (await requestPermission()) > 0;
    return { alert: isAllowed, badge: isAllowed, sound: isAllowed };
  },
};
