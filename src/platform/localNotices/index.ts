import * as Notifications from 'expo-notifications';
import { DeviceEventEmitter } from 'react-native';
import { nativeModule } from '../native/nativeModule';
import { isAndroid } from '../operatingSystem';
import { isNewTap, isPush, openedLocalNotice } from '../pushMessaging/messages';
import { byIdentifier } from './byIdentifier';

/** A notice that the app itself shows. */
export interface LocalNotificationRequest {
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

/** When a notice repeats: whenever the calendar matches all that are given. Sunday is the weekday 1. */
export interface DateComponents {
  day?: number;
  weekday?: number;
  hour?: number;
  minute?: number;
  second?: number;
}

export interface NoticePermission {
  /** The status is "authorized" when notices are allowed. */
  checkNotificationPermission(callback: (error: unknown, status?: string) => void): void;
  requestNotificationPermission(callback: (isGranted: boolean) => void): void;
  openSettings(): void;
}

/** For iPhones. `userInfo` comes back as it is when the notice is opened. */
export interface NoticesByIdentifier extends NoticePermission {
  sendLocalNotification(
    identifier: string,
    title: string,
    body: string,
    userInfo: LocalNotificationRequest['data'],
  ): void;
  scheduleLocalNotification(
    identifier: string,
    title: string,
    body: string,
    userInfo: LocalNotificationRequest['data'],
    dateComponents: DateComponents,
    callback: (error: unknown) => void,
  ): void;
  cancelLocalNotification(identifier: string): void;
}

export interface LocalNotifications extends NoticesByIdentifier {
  displayNotification(notice: LocalNotificationRequest): void;
}

export type OpenedListener = (notice: { data: Record<string, unknown> }) => void;

const priorities = ['min', 'low', 'default', 'high', 'max'];

async function display({
  title,
  message,
  channelId,
  data,
  priority,
  uniqueId,
}: LocalNotificationRequest): Promise<void> {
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
  ...byIdentifier,
  displayNotification(notice) {
    display(notice).catch((error) => console.error('A notice could not be shown:', error));
  },
};

/** Hears the data of each notice of the app that the user opens. Returns the end of the subscription. */
export function addNotificationOpenedListener(callback: OpenedListener): () => void {
  const subscription =
    own && isAndroid
      ? DeviceEventEmitter.addListener('notifications__notification_opened', (data) => callback({ data }))
      : Notifications.addNotificationResponseReceivedListener(({ notification }) => {
          if (!isPush(notification) && isNewTap(notification, 'told'))
            callback(openedLocalNotice(notification));
        });
  return () => subscription.remove();
}
