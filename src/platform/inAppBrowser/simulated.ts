/*
 * Shows web pages on a screen of the simulated phone. `open` waits until that screen is closed, by
 * the app with "dismiss" or by the user with "cancel".
 */
import { operatingSystem } from '../operatingSystem';
import { presence } from '../phone/presence';
import { received } from '../phone/received';
import { onTop, show } from '../phone/screen';
import { standIn } from '../phone/standIn';
import type { InAppBrowser, InAppBrowserOptions } from '.';

export const inAppBrowser: InAppBrowser = standIn('inAppBrowser', {
  isAvailable: () => true,
  async open(url: string, options: InAppBrowserOptions = {}) {
    // Where the app runs in a page, a relative address is resolved against that page's.
    const { protocol, href } = new URL(url, globalThis.location?.href);
    if (!/^https?:$/.test(protocol)) throw new Error(`The browser can't show ${url}`);
    received.opened.push(href);
    // Android's browser is another app, which takes the front.
    const takesFront = operatingSystem === 'android';
    if (takesFront) presence.change('background');
    const type = await show('browser', { url: href, options });
    // With the home screen on top the user has left the app, which then stays in the background.
    if (takesFront && !onTop('homeScreen')) presence.change('active');
    return { type };
  },
  close: () => onTop('browser')?.close('dismiss'),
});

export const controls = {
  /** As the user does. */
  close: () => onTop('browser')?.close('cancel'),
};
