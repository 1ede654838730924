import '../phone/switchOn.web';
import type { GlobalErrorHandler } from '.';

/** The browser also writes each of these errors to its console. */
export function hearUncaught(handler: GlobalErrorHandler): void {
  window.addEventListener('error', ({ error, message }) => handler(error ?? message, true));
  window.addEventListener('unhandledrejection', ({ reason }) => handler(reason, false));
}
