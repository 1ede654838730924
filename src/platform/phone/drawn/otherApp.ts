import { Whitelabel } from '../../whitelabel';
import type { Shown } from '../screen';
import { element } from './element';
import { openModal } from './modal';
import { sheetStyle } from './sheetStyle';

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
  if (tab) {
    tab.opener = null;
    close(undefined);
    return () => undefined;
  }
  const app = apps.find(([scheme]) => scheme.test(url))?.[1] ?? 'Browser';
  return openModal(
    { className: 'low', label: app, style: sheetStyle, onBack: () => close(undefined) },
    element(
      'div',
      { className: 'sheet' },
      element(
        'div',
        { className: 'about' },
        element('h2', {}, app),
        element('p', {}, decodeURIComponent(url.replace(/^(tel|mailto|smsto|sms):/, ''))),
      ),
      element(
        'div',
        { className: 'rows' },
        isWebPage &&
          element(
            'a',
            { href: url, target: '_blank', rel: 'noopener', onclick: () => close(undefined) },
            'Open the page',
          ),
        element(
          'button',
          { className: 'main', onclick: () => close(undefined) },
          `Back to ${Whitelabel.longName}`,
        ),
      ),
    ),
  );
}
