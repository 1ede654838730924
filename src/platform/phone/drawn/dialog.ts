/*
 * Draws a system dialog as a modal with text, an optional input field and its buttons. Each button
 * closes it with its own index and what the field holds at that moment; going back closes it
 * without an index, and only if the dialog is cancelable.
 */
import { isAndroid } from '../../operatingSystem';
import type { Shown } from '../screen';
import { dialogStyle } from './dialogStyle';
import { element } from './element';
import { openModal } from './modal';

/** An alert, a prompt or a question of the system, as the phone draws it. */
export function draw({ shows, close }: Shown<'dialog'>): () => void {
  const { title, message, buttons, input, isCancelable, isQuestion } = shows;
  const field =
    input &&
    element('input', {
      type: input.isSecret ? 'password' : 'text',
      value: input.value,
      ariaLabel: title,
      autofocus: true,
    });
  const answer = (button?: number) => close({ button, text: field?.value });
  // Two buttons of an ordinary alert stay side by side; three are always stacked.
  const isStacked = (isQuestion && isAndroid) || buttons.length > 2;
  const drawnButtons = buttons.map(({ text, style = 'default' }, index) =>
    element('button', { className: style, onclick: () => answer(index) }, text),
  );
  // Enter presses the last button, so the order of `buttons` decides what it confirms.
  field?.addEventListener('keydown', ({ key }) => {
    if (key === 'Enter') drawnButtons.at(-1)?.click();
  });
  return openModal(
    {
      className: isQuestion ? 'alert question' : 'alert',
      label: title || message || 'Alert',
      alert: message ?? '',
      style: dialogStyle,
      onBack: isCancelable ? () => answer() : undefined,
    },
    element(
      'div',
      { className: 'box' },
      element(
        'div',
        { className: 'text' },
        title && element('h2', {}, title),
        message && element('p', {}, message),
        field,
      ),
      element('div', { className: isStacked ? 'buttons stacked' : 'buttons' }, ...drawnButtons),
    ),
  );
}
