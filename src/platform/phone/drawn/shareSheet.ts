/*
 * Shows what the app wants to share and reports 'shared' or 'dismissed'. Only 'Copy' passes the
 * text on; the other targets just close the sheet.
 */
import type { Shown } from '../screen';
import { element } from './element';
import { openSheet } from './sheet';

const targets = ['Messages', 'Mail', 'Copy'];

export function draw({ shows: { title, message, url }, close }: Shown<'shareSheet'>): () => void {
  const share = async (target: string) => {
    // A missing message or URL is dropped, so that no empty line is left.
    const text = [message, url].filter(Boolean).join('\n');
    if (target === 'Copy') await navigator.clipboard.writeText(text);
    close('shared');
  };
  const dismiss = () => close('dismissed');
  return openSheet({
    label: 'Share',
    about: [
      element('h2', {}, title || 'Share'),
      message && element('p', {}, message),
      url && element('p', {}, url),
    ],
    groups: [
      targets.map((target) => element('button', { onclick: () => void share(target) }, target)),
      [element('button', { className: 'main', onclick: dismiss }, 'Cancel')],
    ],
    onBack: dismiss,
  });
}
