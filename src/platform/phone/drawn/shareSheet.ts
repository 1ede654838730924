import type { Shown } from '../screen';
import { element } from './element';
import { openModal } from './modal';
import { sheetStyle } from './sheetStyle';

const targets = ['Messages', 'Mail', 'Copy'];

export function draw({ shows: { title, message, url }, close }: Shown<'shareSheet'>): () => void {
  const share = async (target: string) => {
    const text = [message, url].filter(Boolean).join('\n');
    if (target === 'Copy') await navigator.clipboard.writeText(text);
    close('shared');
  };
  return openModal(
    { className: 'low', label: 'Share', style: sheetStyle, onBack: () => close('dismissed') },
    element(
      'div',
      { className: 'sheet' },
      element(
        'div',
        { className: 'about' },
        element('h2', {}, title || 'Share'),
        message && element('p', {}, message),
        url && element('p', {}, url),
      ),
      element(
        'div',
        { className: 'rows' },
        ...targets.map((target) => element('button', { onclick: () => void share(target) }, target)),
      ),
      element(
        'div',
        { className: 'rows' },
        element('button', { className: 'main', onclick: () => close('dismissed') }, 'Cancel'),
      ),
    ),
  );
}
