import { crashReporter } from '@/platform/crashReporter';
import { setGlobalErrorHandler } from '@/platform/globalErrors';

/** An uncaught error is reported by its message and never ends the app. */
export function recordCustomError(error: unknown): void {
  if (!error) return;
  try {
    crashReporter.recordError(new Error(error instanceof Error ? error.message : String(error)));
  } catch {
    // Nobody is left to tell.
  }
}

setGlobalErrorHandler(recordCustomError);
