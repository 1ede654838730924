import { isAndroid } from '../operatingSystem';
import type { PushMessage } from '../pushMessaging';
import { events } from './events';
import { randomId } from './facts';
import { requestPermission, statusOf } from './grants';
import { presence, returnToApp } from './presence';
import { remember } from './remember';
import { signal } from './signal';
import { time } from './standIn';

export const pushState = remember('push', () => ({ token: randomId(), deviceToken: randomId() }));

/** Push notices that wait for a tap. */
export const notices: PushMessage[] = [];
export const noticesChanged = signal<void>();

export const background: { handler?: (message: PushMessage) => Promise<unknown> } = {};

/** A message comes in: to the app when it is in front, else to its background handler and as a notice. */
export async function receive(message: PushMessage): Promise<void> {
  if (presence.current() === 'active') return events.message.emit(message);
  if (message.notification && statusOf('notifications') === 'granted') {
    notices.push(message);
    noticesChanged.emit();
  }
  await background.handler?.(message);
}

export function openNotice(message: PushMessage): void {
  const place = notices.indexOf(message);
  if (place >= 0) notices.splice(place, 1);
  returnToApp();
  events.noticeOpened.emit(message);
}

export function renewToken(): void {
  pushState.change({ token: randomId() });
  events.pushToken.emit(pushState.get().token);
}

/** An iPhone that may show notices tells its device token a moment after each start, and after the permission. */
export async function registerForRemoteNotices(): Promise<void> {
  await time(200);
  if (!isAndroid && statusOf('notifications') === 'granted') {
    events.remoteRegistration.emit(pushState.get().deviceToken);
  }
}

export async function allowNotices(): Promise<boolean> {
  const isGranted = (await requestPermission('notifications')) === 'granted';
  if (isGranted) void registerForRemoteNotices();
  return isGranted;
}
