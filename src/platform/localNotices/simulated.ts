/*
 * Plays the phone's notices on the tray that push messages share. `show` puts a notice there and
 * records its details in `given`; a tap comes back through `noticeOpened`, where the record
 * supplies the data for the listener. Scheduled notices wait in `calendar` until `showScheduled`
 * shows them.
 */
import { remember } from '../phone/remember';
import type { PushMessage } from '../pushMessaging';
import { noticeOpened, noticesChanged, openNotice, showNotice, tray } from '../pushMessaging/simulated';
import type { DateComponents, LocalNotificationRequest, LocalNotifications, OpenedListener } from '.';
import { noticePermission } from './noticePermission';

type Data = LocalNotificationRequest['data'];
type Notice = Pick<LocalNotificationRequest, 'title' | 'message' | 'data'> &
  Partial<LocalNotificationRequest> & { identifier?: string };

/**
 * Keyed by the message object itself, so a copy of a message would not be found. Push messages
 * have no entry, which is how they are told apart.
 */
const given = new WeakMap<PushMessage, { id: string | number; notice: Notice; whenOpened: Data }>();
const calendar = remember('scheduledNotices', () => ({
  notices: [] as (Notice & { identifier: string; dateComponents: DateComponents })[],
}));

/**
 * Identifiers are compared strictly: 7 does not remove '7'. Messages without an entry stay.
 */
function remove(id: string | number): void {
  tray.notices = tray.notices.filter((waiting) => given.get(waiting)?.id !== id);
  noticesChanged.emit();
}

/**
 * The earlier notice must go before the new one is shown, because both carry the same id and
 * `remove` would take both. The details are recorded first, so they can be found once the notice
 * is in the tray.
 */
function show(id: string | number, notice: Notice, whenOpened: Data): void {
  const shown: PushMessage = { notification: { title: notice.title, body: notice.message } };
  given.set(shown, { id, notice, whenOpened });
  remove(id);
  showNotice(shown);
}

const scheduledBut = (identifier: string) =>
  calendar.get().notices.filter((other) => other.identifier !== identifier);

/** They wait on the home screen beside the notices of push messages. */
export const RNLocalNotifications: LocalNotifications = {
  ...noticePermission,
  // Data `{ a: 1 }` reaches the opened listener as `{ notification: { data: { a: 1 } } }`, whereas
  // `sendLocalNotification` hands it back unwrapped.
  displayNotification: (notice) => show(notice.uniqueId, notice, { notification: { data: notice.data } }),
  sendLocalNotification: (identifier, title, message, data) =>
    show(identifier, { identifier, title, message, data }, data),
  scheduleLocalNotification(identifier, title, message, data, dateComponents, callback) {
    calendar.change({
      notices: [...scheduledBut(identifier), { identifier, title, message, data, dateComponents }],
    });
    callback(null);
  },
  cancelLocalNotification(identifier) {
    calendar.change({ notices: scheduledBut(identifier) });
    remove(identifier);
  },
};

export const addNotificationOpenedListener = (callback: OpenedListener): (() => void) =>
  noticeOpened.listen((shown) => {
    const data = given.get(shown)?.whenOpened;
    if (data) callback({ data });
  });

export const controls = {
  shown: (): Notice[] => tray.notices.flatMap((waiting) => given.get(waiting)?.notice ?? []),
  /** A tap on the notice with this title, or this text. */
  open(title: string): void {
    const shown = tray.notices.find(
      (waiting) => given.has(waiting) && Object.values(waiting.notification ?? {}).includes(title),
    );
    if (!shown) throw new Error(`No notice "${title}" is shown`);
    openNotice(shown);
  },
  scheduled: () => calendar.get().notices,
  /** The time of every scheduled notice has come. */
  showScheduled(): void {
    // The entries stay in the calendar, so a second call shows them again in place of the first
    // ones.
    for (const notice of calendar.get().notices) show(notice.identifier, notice, notice.data);
  },
};
