import { useEffect } from 'react';
import {
  addNotificationOpenedListener,
  type NoticeListener,
  onNotification,
  onNotificationOpenedApp,
} from './notificationListeners';

/** @offered For a screen, as long as it is there; so far only the app's own listeners hear notices. */
export function useNotificationOpened(callback: NoticeListener): void {
  useEffect(() => addNotificationOpenedListener(callback), [callback]);
}

/** @offered The same. */
export function useNotificationOpenedApp(callback: NoticeListener): void {
  useEffect(() => onNotificationOpenedApp(callback), [callback]);
}

/** @offered The same. */
export function useOnNotification(callback: NoticeListener): void {
  useEffect(() => onNotification(callback), [callback]);
}
