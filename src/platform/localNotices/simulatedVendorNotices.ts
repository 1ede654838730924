import type { PushMessage } from '../pushMessaging';
import { noticeOpened, noticesChanged, openNotice, showNotice, tray } from '../pushMessaging/simulated';

/** The notices that a vendor's SDK shows by itself. They wait on the home screen; a tap tells their payload. */
export function vendorNotices<Payload>() {
  const given = new WeakMap<PushMessage, { id: string; payload: Payload }>();
  const own = () => tray.notices.filter((notice) => given.has(notice));

  function remove(id: string): void {
    tray.notices = tray.notices.filter((notice) => given.get(notice)?.id !== id);
    noticesChanged.emit();
  }

  return {
    remove,
    /** Takes the place of an earlier one with this id. */
    show(id: string, title: string, body: string, payload: Payload): void {
      const notice = { notification: { title, body } };
      given.set(notice, { id, payload });
      remove(id);
      showNotice(notice);
    },
    onOpened: (listener: (payload: Payload) => void) =>
      noticeOpened.listen((notice) => {
        const opened = given.get(notice);
        if (opened) listener(opened.payload);
      }),
    titles: () => own().map(({ notification }) => notification?.title),
    open(title: string): void {
      const notice = own().find(({ notification }) => notification?.title === title);
      if (!notice) throw new Error(`No notice "${title}" is shown`);
      openNotice(notice);
    },
  };
}
