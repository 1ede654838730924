import { isSimulated } from './phone/isSimulated';
import { uncaught } from './phone/uncaught';

export type GlobalErrorHandler = (error: unknown, isFatal: boolean) => void;

/** The handler takes every error that nothing else caught, in place of the host's own. */
export function setGlobalErrorHandler(handler: GlobalErrorHandler): void {
  if (isSimulated) uncaught.handler = handler;
  else ErrorUtils.setGlobalHandler((error, isFatal) => handler(error, isFatal ?? false));
}
