import type { PushMessage } from '../pushMessaging';
import { driver } from './driver';

interface Restart {
  os?: 'android' | 'ios';
  tenant?: string;
  locale?: string;
  /** Wipes the phone. */
  fresh?: boolean;
  /** The link that starts the app. */
  link?: string;
  /** The push message whose notice starts the app. */
  notice?: PushMessage;
}

/** The phone that this browser plays, as `window.phone`. */
export const phone = Object.assign(driver, {
  restart({ notice, ...changes }: Restart = {}): void {
    if (notice) window.sessionStorage.setItem('phone/launchNotice', JSON.stringify(notice));
    const address = new URL('/', window.location.href);
    for (const [name, value] of Object.entries(changes))
      if (value) address.searchParams.set(name, String(value));
    window.location.assign(address);
  },
});
