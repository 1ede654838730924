/*
 * Shows web pages as a surface over the app: open records the address and waits until the surface
 * is closed, and close dismisses it only while it is on top.
 */
import type { InAppBrowser, InAppBrowserOptions } from '../inAppBrowser';
import { received } from './received';
import { onTop, show } from './screen';
import { standIn } from './standIn';

export const inAppBrowser: InAppBrowser = standIn('inAppBrowser', {
  isAvailable: () => true,
  async open(url: string, options: InAppBrowserOptions = {}) {
    // A relative address is resolved against the current page, if there is one.
    const { protocol, href } = new URL(url, globalThis.location?.href);
    if (!/^https?:$/.test(protocol)) throw new Error(`The browser can't show ${url}`);
    received.opened.push(href);
    return { type: await show('browser', { url: href, options }) };
  },
  close: () => onTop('browser')?.close('dismiss'),
});
