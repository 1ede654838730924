/**
 * Shows the desk in a wide top-level window. Inside a frame, or when the desk's code can't be
 * loaded, the app starts directly.
 */
const isDesk = () =>
  window.parent === window && matchMedia('(min-width: 860px) and (min-height: 520px)').matches;

export function startOnPhone(start: () => void): void {
  if (isDesk()) import('../phone/desk/desk').then(({ showDesk }) => showDesk(), start);
  else start();
}
