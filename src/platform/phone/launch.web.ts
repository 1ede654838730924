import type { PushMessage } from '../pushMessaging';
import { launchLink } from './identity.web';

const noticeKey = 'phone/launchNotice';
const notice = window.sessionStorage.getItem(noticeKey);
window.sessionStorage.removeItem(noticeKey);

/** An address of the app's own pages, such as `/features/speed_check`, is a link as well. */
const { pathname, search } = window.location;
const address = pathname === '/' ? null : pathname + search;

export const launch: { link: string | null; notice: PushMessage | null } = {
  link: launchLink ?? address,
  notice: notice === null ? null : (JSON.parse(notice) as PushMessage),
};
