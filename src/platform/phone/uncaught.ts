import type { GlobalErrorHandler } from '../globalErrors';

/** Tests raise an error that nothing catches with `phone.raise`. */
export const uncaught: { handler?: GlobalErrorHandler } = {};
