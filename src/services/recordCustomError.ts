import { crashReporter } from '@/platform/crashReporter';

/** Reports an error by its message only. */
export function recordCustomError(error: unknown): void {
  if (!error) return;
  try {
    crashReporter.recordError(new Error(error instanceof Error ? error.message : String(error)));
  } catch {
    // Nobody is left to tell.
  }
}
