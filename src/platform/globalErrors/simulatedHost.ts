import type { GlobalErrorHandler } from '.';

/** A test raises its errors itself. */
export function hearUncaught(_handler: GlobalErrorHandler): void {}
