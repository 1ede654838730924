import * as Notifications from 'expo-notifications';
import { DeviceEventEmitter } from 'react-native';
import { nativeModule } from '../native/nativeModule';
import { isAndroid } from '../operatingSystem';
import { isPush, openedLocalNotice } from '../pushMessaging/messages';

/** A notice that the app itself shows. */
export interface LocalNotice {
  title: string;
  message: string;
  channelId: string;
  /** Comes back when the notice is opened. */
  data: Record<string, unknown>;
  /** From -2 to 2. */
  priority: number;
  /** A notice takes the place of an earlier one with this number. */
  uniqueId: number;
}

export interface LocalNotifications {
  displayNotification(notice: LocalNotice): void;
}

export type OpenedListener = (notice: { data: Record<string, unknown> }) => void;

const priorities = ['min', 'low', 'default', 'high', 'max'];

async function display({ title, message, channelId, data, priority, uniqueId }: LocalNotice): Promise<void> {
  if (isAndroid) {
    const importance = Notifications.AndroidImportance.DEFAULT;
    await Notifications.setNotificationChannelAsync(channelId, { name: channelId, importance });
  }
  await Notifications.scheduleNotificationAsync({
    identifier: String(uniqueId),
    content: { title, body: message, data, priority: priorities[priority + 2] },
    trigger: isAndroid ? { channelId } : null,
  });
}

const own = nativeModule<LocalNotifications>('RNLocalNotifications');

export const RNLocalNotifications: LocalNotifications = own ?? {
  displayNotification(notice) {
    display(notice).catch((error) => console.error('A notice could not be shown:', error));
  },
};

/** Hears the data of each notice of the app that the user opens. Returns the end of the subscription. */
export function addNotificationOpenedListener(callback: OpenedListener): () => void {
  const subscription = own
    ? DeviceEventEmitter.addListener('notifications__notification_opened', (data) => callback({ data }))
    : Notifications.addNotificationResponseReceivedListener(({ notification }) => {
        if (!isPush(notification)) callback(openedLocalNotice(notification));
      });
  return () => subscription.remove();
}
