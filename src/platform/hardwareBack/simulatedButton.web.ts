import { isAndroid } from '../operatingSystem';

/** Escape is Android's back button; an iPhone has none. As on the phone, the first press closes the keyboard. */
export function connectButton(pressBack: () => boolean): void {
  function onEscape(event: KeyboardEvent): void {
    if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return;
    const focused = document.activeElement;
    if (focused instanceof HTMLInputElement || focused instanceof HTMLTextAreaElement) focused.blur();
    else if (!document.querySelector('dialog:modal') && pressBack()) event.preventDefault();
  }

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
