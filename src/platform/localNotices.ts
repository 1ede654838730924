import { DeviceEventEmitter } from 'react-native';
import { events } from './phone/events';
import { statusOf } from './phone/grants';
import { isSimulated } from './phone/isSimulated';
import { nativeModule } from './phone/nativeModule';
import { notices, noticesChanged } from './phone/push';
import type { PushMessage } from './pushMessaging';

/** A notice that the app itself shows. */
export interface LocalNotice {
  title: string;
  message: string;
  channelId: string;
  /** Comes back when the notice is opened. */
  data: Record<string, unknown>;
  priority: number;
  uniqueId: number;
}

export interface LocalNotifications {
  displayNotification(notice: LocalNotice): void;
}

const givenData = new WeakMap<PushMessage, Record<string, unknown>>();

/** On the simulated phone they wait on the home screen beside the notices of push messages. */
function display({ title, message, data }: LocalNotice): void {
  if (statusOf('notifications') !== 'granted') return;
  const notice: PushMessage = { notification: { title, body: message } };
  givenData.set(notice, data);
  notices.push(notice);
  noticesChanged.emit();
}

export const RNLocalNotifications: LocalNotifications = nativeModule<LocalNotifications>(
  'RNLocalNotifications',
) ?? { displayNotification: display };

/** Hears the data of each notice of the app that the user opens. Returns the end of the subscription. */
export function addNotificationOpenedListener(
  callback: (notice: { data: Record<string, unknown> }) => void,
): () => void {
  if (isSimulated) {
    return events.noticeOpened.listen((notice) => {
      const data = givenData.get(notice);
      if (data) callback({ data: { notification: { data } } });
    });
  }
  const subscription = DeviceEventEmitter.addListener('notifications__notification_opened', (data) =>
    callback({ data }),
  );
  return () => subscription.remove();
}
