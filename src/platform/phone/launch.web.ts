import type { PushMessage } from '../pushMessaging';
import { launchLink } from './identity.web';

const noticeKey = 'phone/launchNotice';
const notice = window.sessionStorage.getItem(noticeKey);
window.sessionStorage.removeItem(noticeKey);

export const launch: { link: string | null; notice: PushMessage | null } = {
  link: launchLink,
  notice: notice === null ? null : (JSON.parse(notice) as PushMessage),
};
