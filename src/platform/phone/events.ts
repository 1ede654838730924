import type { PushMessage } from '../pushMessaging';
import { signal } from './signal';

/** What the phone tells the running app. */
export const events = {
  /** A link that leads into the app. */
  link: signal<string>(),
  /** A push message while the app is in front. */
  message: signal<PushMessage>(),
  /** A tap on a push message's notice. */
  noticeOpened: signal<PushMessage>(),
  /** Android's messaging service gave a new token. */
  pushToken: signal<string>(),
  /** The iPhone has registered for remote notices, with this device token. */
  remoteRegistration: signal<string>(),
  remoteRegistrationError: signal<Error>(),
};
