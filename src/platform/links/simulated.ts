import { events } from '../phone/events';
import { launch } from '../phone/launch';
import { openOutside, openSettingsPage } from '../phone/otherApps';
import { standIn, time } from '../phone/standIn';
import type { Links } from '.';

/** Schemes of the phone's other apps; any other one leads back into this app. */
const otherSchemes =
  /^(https?|tel|mailto|sms|smsto|geo|maps|market|itms-apps|findmy|fmip1|about|data|blob):$/;

/** A path is an address of the app's own server. */
const parse = (url: string): URL => new URL(url, url.startsWith('/') ? globalThis.location?.href : undefined);

export const links: Links = {
  ...standIn('links', {
    getInitialURL: () => launch.link,
    canOpenURL: (url: string) => parse(url).protocol !== 'javascript:',
    async openURL(url: string) {
      const { protocol, href } = parse(url);
      if (protocol === 'javascript:') throw new Error(`Unable to open URL: ${url}`);
      if (protocol === 'app-settings:' || protocol === 'app-prefs:') return openSettingsPage();
      if (otherSchemes.test(protocol)) return openOutside(href);
      await time(30);
      events.link.emit(url);
    },
    openSettings: openSettingsPage,
  }),
  onUrl: events.link.listen,
};

export const controls = {
  /** A link from another app. */
  open: events.link.emit,
};
