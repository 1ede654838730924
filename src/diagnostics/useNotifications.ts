import { useEffect } from 'react';
import {
  addNotificationOpenedListener,
  type NoticeListener,
  onNotification,
  onNotificationOpenedApp,
} from './notificationListeners';

// For a screen, as long as it is there.

/** @offered */
export function useNotificationOpened(callback: NoticeListener): void {
  useEffect(() => addNotificationOpenedListener(callback), [callback]);
}

/** @offered */
export function useNotificationOpenedApp(callback: NoticeListener): void {
  useEffect(() => onNotificationOpenedApp(callback), [callback]);
}

export function useOnNotification(callback: NoticeListener): void {
  useEffect(() => onNotification(callback), [callback]);
}
