/*
 * Shows a fixed list of values as buttons that copy them, with one status line below for all. A
 * click writes the value to the clipboard and reports there; when the button loses focus, the hint
 * returns.
 */
import { element } from '../drawn/element';

/**
 * Pairs of label and value, in the order shown. “as const” keeps them as pairs, so that both parts
 * can be destructured as strings.
 */
const values = [
  ['Phone number', '2025550143'],
  ['Phone customer', 'cora@example.com'],
  ['Home customer', 'hana@example.com'],
  ['Password', 'Rainy-Day7!'],
  ['One-time code', '123456'],
  ['Store plan number', '011122273280'],
] as const;

/** The few values that one needs to get in; a click copies one. */
export function testValues(): HTMLElement {
  const hint = 'A click copies. All others stand in backend/README.md.';
  const status = element('p', { role: 'status' }, hint);
  const copy = async (value: string) => {
    // A refused clipboard ends up in the catch, so the user is told to type the value instead of
    // seeing a click that does nothing.
    try {
      await navigator.clipboard.writeText(value);
      status.textContent = `Copied ${value}`;
    } catch {
      status.textContent = 'This browser doesn’t allow copying. Please type the value.';
    }
  };
  const buttons = values.map(([name, value]) =>
    element(
      'button',
      { onclick: () => copy(value), onblur: () => status.replaceChildren(hint) },
      element('span', {}, name),
      element('code', {}, value),
    ),
  );
  return element(
    'section',
    {},
    element('h2', {}, 'To get in'),
    element('div', { className: 'values' }, ...buttons),
    status,
  );
}
