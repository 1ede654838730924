/*
 * Makes buttons that put their value on the clipboard, and one status line that all buttons of the
 * same call share. A click reports there, and leaving the button brings the hint back.
 */
import { element } from '../drawn/element';

const hint = 'A click copies a value. “phone.…” is for the browser’s console. More in backend/README.md.';

/** Buttons that copy what they show, and the line that says how it went. */
export function makeCopying() {
  const status = element('p', { role: 'status' }, hint);
  const copy = async (value: string) => {
    // The try also covers a page without a secure context, where navigator.clipboard is undefined
    // and the access itself throws.
    try {
      await navigator.clipboard.writeText(value);
      status.textContent = `Copied ${value}`;
    } catch {
      status.textContent = 'This browser doesn’t allow copying. Please type the value.';
    }
  };
  // Without a name the button shows the value alone, as for a value in the middle of a sentence.
  const button = (value: string, name?: string) =>
    element(
      'button',
      { onclick: () => void copy(value), onblur: () => status.replaceChildren(hint) },
      ...(name ? [element('span', {}, name)] : []),
      element('code', {}, value),
    );
  return { status, button };
}
