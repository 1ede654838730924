import { isAndroid } from '../operatingSystem';
import { takeOverHistory } from './simulatedHistory.web';

let isConnected = false;

/**
 * Once an app listens, Escape is Android's back button, and the browser's Back is the way back of both systems. As on the phone, Escape closes
 * the keyboard first, which a browser doesn't show.
 */
export function connectButton(pressBack: () => boolean): void {
  if (isConnected) return;
  isConnected = true;

  function onEscape(event: KeyboardEvent): void {
    if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return;
    const focused = document.activeElement;
    if (focused instanceof HTMLInputElement || focused instanceof HTMLTextAreaElement) focused.blur();
    else if (!topDialog() && pressBack()) event.preventDefault();
  }

  takeOverHistory(() => {
    const picker = openPicker();
    if (picker) {
      picker.blur();
      return true;
    }
    const dialog = topDialog();
    dialog?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
    return dialog !== undefined || pressBack();
  });

  // Text fields keep their keys to themselves, so their Escape is caught on the way down.
  if (isAndroid) {
    window.addEventListener(
      'keydown',
      (event) => {
        if (event.target instanceof HTMLElement && event.target.matches('input, textarea')) onEscape(event);
      },
      true,
    );
    window.addEventListener('keydown', onEscape);
  }
}

/** What the phone itself shows over the app hears the button first. */
const topDialog = () => [...document.querySelectorAll('dialog:modal')].at(-1);

/** The browser's own picker for a time, a date or an entry, also in a page that the app shows. Older browsers don't tell. */
function openPicker(): HTMLElement | undefined {
  if (!CSS.supports('selector(:open)')) return undefined;
  let focused = document.activeElement;
  while (focused instanceof HTMLIFrameElement) focused = focused.contentDocument?.activeElement ?? null;
  return focused?.matches('input:open, select:open') ? (focused as HTMLElement) : undefined;
}
