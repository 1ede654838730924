import { nativeModule } from '../native/nativeModule';
import { systemMessaging, systemRegistration } from './system';

export interface PushMessage {
  messageId?: string;
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
}

type Listener<Value> = (value: Value) => void;
/** Ends a subscription. */
type End = () => void;

/** -1 not asked yet, 0 refused, 1 allowed, 2 provisional. */
type PushPermission = -1 | 0 | 1 | 2;

export interface PushMessaging {
  /** Rejects where the phone has none. */
  getToken(): Promise<string>;
  onTokenRefresh(listener: Listener<string>): End;
  /** Messages that arrive while the app is in the foreground. */
  onMessage(listener: Listener<PushMessage>): End;
  /** There is one handler; a new one takes the place of the last. Android's background task comes before it. */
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

export const pushMessaging = nativeModule<PushMessaging>('RNPushMessaging') ?? systemMessaging;
export const pushRegistration = nativeModule<PushRegistration>('RNPushRegistration') ?? systemRegistration;
