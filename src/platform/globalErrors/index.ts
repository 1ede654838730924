import { isCrashReporterAvailable } from '../crashReporter/available';

export type GlobalErrorHandler = (error: unknown, isFatal: boolean) => void;

/**
 * The handler takes every error that nothing else caught, in place of the host's own. Without a crash reporter the
 * host hears of it too: the system's crash reports are then all that anybody learns.
 */
export function setGlobalErrorHandler(handler: GlobalErrorHandler): void {
  const hostHandler = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    handler(error, isFatal ?? false);
    if (!isCrashReporterAvailable()) hostHandler(error, isFatal);
  });
}
