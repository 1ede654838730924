import { events } from './phone/events';
import { statusOf } from './phone/grants';
import { launch } from './phone/launch';
import { nativeModule } from './phone/nativeModule';
import { allowNotices, background, pushState, registerForRemoteNotices } from './phone/push';
import { standIn } from './phone/standIn';

export interface PushMessage {
  messageId?: string;
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
}

type Listener<Value> = (value: Value) => void;
/** Ends a subscription. */
type End = () => void;

/** -1 not asked yet, 0 refused, 1 allowed, 2 provisional. */
export type PushPermission = -1 | 0 | 1 | 2;

export interface PushMessaging {
  getToken(): Promise<string>;
  onTokenRefresh(listener: Listener<string>): End;
  /** Messages that arrive while the app is in the foreground. */
  onMessage(listener: Listener<PushMessage>): End;
  /** There is one handler; a new one takes the place of the last. */
  setBackgroundMessageHandler(handler: (message: PushMessage) => Promise<unknown>): void;
  /** The message whose notice started the app when it was tapped. */
  getInitialNotification(): Promise<PushMessage | null>;
  /** A tap on a notice that brings the running app to the front. */
  onNotificationOpenedApp(listener: Listener<PushMessage>): End;
  requestPermission(): Promise<PushPermission>;
  hasPermission(): Promise<PushPermission>;
}

/** The iPhone's registration for remote notices. */
export interface PushRegistration {
  addListener(event: 'register', listener: Listener<string>): { remove(): void };
  addListener(event: 'registrationError', listener: Listener<Error>): { remove(): void };
  requestPermissions(): Promise<{ alert: boolean; badge: boolean; sound: boolean }>;
}

function permission(): PushPermission {
  const status = statusOf('notifications');
  return status === 'granted' ? 1 : status === 'blocked' ? 0 : -1;
}

export const pushMessaging: PushMessaging = nativeModule<PushMessaging>('RNPushMessaging') ?? {
  ...standIn(
    'pushMessaging',
    {
      getToken: () => pushState.get().token,
      getInitialNotification() {
        const { notice } = launch;
        launch.notice = null;
        return notice;
      },
      requestPermission: async () => {
        await allowNotices();
        return permission();
      },
      hasPermission: permission,
    },
    30,
  ),
  onTokenRefresh: events.pushToken.listen,
  onMessage: events.message.listen,
  onNotificationOpenedApp: events.noticeOpened.listen,
  setBackgroundMessageHandler(handler) {
    background.handler = handler;
  },
};

export const pushRegistration: PushRegistration = nativeModule<PushRegistration>('RNPushRegistration') ?? {
  addListener(event: 'register' | 'registrationError', listener: Listener<never>) {
    if (event === 'registrationError') {
      return { remove: events.remoteRegistrationError.listen(listener as Listener<Error>) };
    }
    void registerForRemoteNotices();
    return { remove: events.remoteRegistration.listen(listener as Listener<string>) };
  },
  async requestPermissions() {
    const isAllowed = await allowNotices();
    return { alert: isAllowed, badge: isAllowed, sound: isAllowed };
  },
};
