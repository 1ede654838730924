import { useEffect } from 'react';
import {
  addNotificationOpenedListener,
  type NoticeListener,
  onNotification,
  onNotificationOpenedApp,
} from './notificationListeners';

// For a screen, as long as it is there.

export function useNotificationOpened(callback: NoticeListener): void {
  useEffect(() => addNotificationOpenedListener(callback), [callback]);
}

export function useNotificationOpenedApp(callback: NoticeListener): void {
  useEffect(() => onNotificationOpenedApp(callback), [callback]);
}

export function useOnNotification(callback: NoticeListener): void {
  useEffect(() => onNotification(callback), [callback]);
}
