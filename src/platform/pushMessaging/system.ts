/*
 * Connects the app's push interface to expo-notifications, for phones without the native module.
 * Messages reach the foreground listener from the library's own event or, for an iPhone's silent
 * ones, from the background task through a shared emitter. Taps come by question or by event, and
 * a shared record keeps one tap from counting both ways. On an iPhone the device token travels
 * through the registration events, which are set off by listening for them and by asking for the
 * permission.
 */
import * as Notifications from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { appState } from '../appState';
import { backgroundTaskNamed } from '../backgroundTasks';
import { emitter, type Listener } from '../native/emitter';
import { neverTells, rejects } from '../native/unavailable';
import { isAndroid } from '../operatingSystem';
import { checkNotifications, requestNotifications } from '../permissions/notices';
import type { PushMessage, PushMessaging, PushRegistration } from '.';
import { backgroundMessageTaskName } from './backgroundTaskName';
import { isNewTap, isPush, messageOf, messageOfTask, openedLocalNotice } from './messages';
import { permissionNumber } from './permissionNumber';

const taskName = 'pushMessage';
const ignore = () => undefined;

const messages = emitter<PushMessage>();
const registration = { register: emitter<string>(), registrationError: emitter<Error>() };

const deviceToken = async (): Promise<string> => (await Notifications.getDevicePushTokenAsync()).data;

/** An iPhone registers for remote notices once it may show them. */
async function register(): Promise<void> {
  try {
    // Stops at -1 and 0 without an event; 'limited' gives 2 and goes on to the token.
    if (isAndroid || permissionNumber[await checkNotifications()] <= 0) return;
    registration.register.emit(await deviceToken());
  } catch (error) {
    registration.registrationError.emit(error as Error);
  }
}

async function requestPermission() {
  const permission = permissionNumber[await requestNotifications()];
  // Not awaited, so the permission is answered at once. A failed token request becomes a
  // registrationError event instead of a rejection here.
  void register();
  return permission;
}

/** Android tells the token again each time that it is asked for, and some listeners ask for it. */
function onNewToken(listener: (token: string) => void): () => void {
  // Kept per subscription, so each new listener hears the first token it is told, even one that
  // others know.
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
    // Two sources feed one listener, and both must be ended together.
    const stopListening = messages.listen(listener);
    const subscription = Notifications.addNotificationReceivedListener((notice) => {
      if (isPush(notice)) listener(messageOf(notice));
    });
    return () => {
      stopListening();
      subscription.remove();
    };
  },

  setBackgroundMessageHandler(handler) {
    // The task also runs while the app is in front. Only an iPhone's silent messages come no other way then.
    defineTask<Notifications.NotificationTaskPayload>(taskName, async ({ data, error }) => {
      // An error or a tap leaves no message, and the task ends there.
      const message = error ? undefined : messageOfTask(data);
      if (!message) return;
      // Looked up for each message, so a task that is registered later still takes precedence.
      const inBackground = backgroundTaskNamed<PushMessage>(backgroundMessageTaskName) ?? handler;
      // Awaited so that the task doesn't finish before the handler has. In front, a message with a
      // notification is left to the received listener; emitting it here too would deliver it
      // twice.
      if (appState.current() !== 'active') await inBackground(message);
      else if (!isAndroid && !message.notification) messages.emit(message);
    });
    // The task is defined before its name is registered. Without the catch, a refusal would be an
    // unhandled rejection.
    Notifications.registerTaskAsync(taskName).catch(ignore);
  },

  async getInitialNotification() {
    const notice = Notifications.getLastNotificationResponse()?.notification;
    if (!notice) return null;
    // Cleared before the check, so a tap already told to a listener doesn't linger for the next
    // call.
    Notifications.clearLastNotificationResponse();
    if (!isNewTap(notice, 'asked')) return null;
    // The app's own notice comes back wrapped: data { type: 'storage' } becomes { notification: {
    // data: { type: 'storage' } } } under `data`.
    return isPush(notice) ? messageOf(notice) : (openedLocalNotice(notice) as unknown as PushMessage);
  },

  onNotificationOpenedApp(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
      // The order matters: isNewTap records what it sees, and taps on the app's own notices must
      // not be recorded as told.
      if (isPush(notification) && isNewTap(notification, 'told')) listener(messageOf(notification));
    });
    return () => subscription.remove();
  },

  requestPermission,
  hasPermission: async () => permissionNumber[await checkNotifications()],
};

export const systemRegistration: PushRegistration = {
  addListener(event: keyof typeof registration, listener: (value: never) => void) {
    // The listener joins before the registration starts, so it can't miss the token or the error.
    const remove = registration[event].listen(listener as Listener<unknown>);
    if (event === 'register') void register();
    return { remove };
  },
  async requestPermissions() {
    // Provisional permission, 2, counts as allowed for all three.
    const isAllowed = (await requestPermission()) > 0;
    return { alert: isAllowed, badge: isAllowed, sound: isAllowed };
  },
};
