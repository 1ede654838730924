import type { PushMessage } from '../pushMessaging';
import { noticeOpened, openNotice, showNotice, tray } from '../pushMessaging/simulated';
import type { LocalNotice, LocalNotifications, OpenedListener } from '.';

const given = new WeakMap<PushMessage, LocalNotice>();

/** They wait on the home screen beside the notices of push messages. */
export const RNLocalNotifications: LocalNotifications = {
  displayNotification(notice) {
    const shown: PushMessage = { notification: { title: notice.title, body: notice.message } };
    given.set(shown, notice);
    tray.notices = tray.notices.filter((waiting) => given.get(waiting)?.uniqueId !== notice.uniqueId);
    showNotice(shown);
  },
};

export const addNotificationOpenedListener = (callback: OpenedListener): (() => void) =>
  noticeOpened.listen((shown) => {
    const notice = given.get(shown);
    if (notice) callback({ data: { notification: { data: notice.data } } });
  });

export const controls = {
  shown: (): LocalNotice[] => tray.notices.flatMap((waiting) => given.get(waiting) ?? []),
  /** A tap on the notice with this title. */
  open(title: string): void {
    const shown = tray.notices.find((waiting) => given.get(waiting)?.title === title);
    if (!shown) throw new Error(`No notice "${title}" is shown`);
    openNotice(shown);
  },
};
