import '../phone/switchOn.web';
import type { GlobalErrorHandler } from '.';

/** The browser also writes each of these errors to its console. */
export function hearUncaught(handler: GlobalErrorHandler): void {
  window.addEventListener('error', ({ error, message }) => {
    // Nothing was thrown: the browser only says that it tells a changed size one frame later.
    if (!error && message.startsWith('ResizeObserver loop')) return;
    handler(error ?? message, true);
  });
  window.addEventListener('unhandledrejection', ({ reason }) => handler(reason, false));
}
