/*
 * Takes a URL out of the app: web pages go to a browser tab, and everything else gets a sheet with
 * the name of the receiving app and the decoded address.
 */
import { Whitelabel } from '../../whitelabel';
import type { Shown } from '../screen';
import { element } from './element';
import { openSheet } from './sheet';

/**
 * The first match wins. `sms` has no colon here, so that `smsto:` matches, too.
 */
const apps: [RegExp, string][] = [
  [/^tel:/, 'Phone'],
  [/^mailto:/, 'Mail'],
  [/^sms/, 'Messages'],
  [/^(market|itms-apps):/, 'App store'],
  [/^(geo|maps):/, 'Maps'],
];

/** A web page opens in a tab of its own; for other apps of the phone a card says what they were given. */
export function draw({ shows: { url }, close }: Shown<'otherApp'>): () => void {
  const isWebPage = /^https?:/.test(url);
  const tab = isWebPage && window.open(url, '_blank');
  // `window.open` gives null when the browser blocks the tab; the sheet then offers a link to tap
  // instead.
  if (tab) {
    tab.opener = null;
    close(undefined);
    return () => undefined;
  }
  const app = apps.find(([scheme]) => scheme.test(url))?.[1] ?? 'Browser';
  const back = () => close(undefined);
  return openSheet({
    label: app,
    about: [
      element('h2', {}, app),
      element('p', {}, decodeURIComponent(url.replace(/^(tel|mailto|smsto|sms):/, ''))),
    ],
    groups: [
      [
        isWebPage &&
          element('a', { href: url, target: '_blank', rel: 'noopener', onclick: back }, 'Open the page'),
        element('button', { className: 'main', onclick: back }, `Back to ${Whitelabel.longName}`),
      ],
    ],
    onBack: back,
  });
}
