import type { GlobalErrorHandler } from '.';
import { hearUncaught } from './simulatedHost';

/** It is set once, while the app's modules load, so a new phone keeps it. */
let current: GlobalErrorHandler | undefined;

export function setGlobalErrorHandler(handler: GlobalErrorHandler): void {
  current = handler;
  hearUncaught(handler);
}

export const controls = {
  /** An error that nothing catches. */
  raise: (error: unknown, isFatal = true) => current?.(error, isFatal),
};
