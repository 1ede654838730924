import { links } from '../links';
import type { DynamicLinks } from '.';

const ifWebLink = (link: string | null) => (link && /^https?:/.test(link) ? link : null);

/** Knows the link that opened the app. One that led to the store is lost on the way without a vendor's service. */
export const launchingLink: DynamicLinks = {
  getDynamicLink(callback) {
    links.getInitialURL().then((link) => callback(null, ifWebLink(link)), callback);
  },
  decodeUniversalLink: async (url) => ifWebLink(url),
};
