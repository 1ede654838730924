import type { PushMessage } from '../pushMessaging';

/** What started the app, besides a tap on its icon. */
export const launch: { link: string | null; notice: PushMessage | null } = { link: null, notice: null };
