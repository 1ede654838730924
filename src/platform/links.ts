import { Linking } from 'react-native';
import { events } from './phone/events';
import { isSimulated } from './phone/isSimulated';
import { launch } from './phone/launch';
import { openOutside, openSettingsPage } from './phone/otherApps';
import { standIn, time } from './phone/standIn';

export interface Links {
  /** The link that started the app. */
  getInitialURL(): Promise<string | null>;
  /** Links that arrive while the app runs. Returns the end of the subscription. */
  onUrl(listener: (url: string) => void): () => void;
  /** Rejects an empty or malformed address. */
  canOpenURL(url: string): Promise<boolean>;
  openURL(url: string): Promise<void>;
  /** The app's own page in the phone's settings. */
  openSettings(): Promise<void>;
}

const phoneLinks: Links = {
  getInitialURL: async () => (await Linking.getInitialURL()) ?? null,
  onUrl(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpenURL: (url) => Linking.canOpenURL(url),
  openURL: async (url) => void (await Linking.openURL(url)),
  openSettings: () => Linking.openSettings(),
};

/** Schemes of the phone's other apps; any other one leads back into this app. */
const otherSchemes = /^(https?|tel|mailto|sms|smsto|geo|maps|market|itms-apps|about|data|blob):$/;

/** A path is an address of the app's own server. */
const parse = (url: string): URL => new URL(url, url.startsWith('/') ? globalThis.location?.href : undefined);

const simulatedLinks: Links = {
  ...standIn('links', {
    getInitialURL: () => launch.link,
    canOpenURL: (url: string) => parse(url).protocol !== 'javascript:',
    async openURL(url: string) {
      const { protocol, href } = parse(url);
      if (protocol === 'javascript:') throw new Error(`Unable to open URL: ${url}`);
      if (protocol === 'app-settings:') return openSettingsPage();
      if (otherSchemes.test(protocol)) return openOutside(href);
      await time(30);
      events.link.emit(url);
    },
    openSettings: openSettingsPage,
  }),
  onUrl: events.link.listen,
};

export const links = isSimulated ? simulatedLinks : phoneLinks;
