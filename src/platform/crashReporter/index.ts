import { nativeModule } from '../native/nativeModule';
import { doesNothing } from '../native/unavailable';
import { nativeName } from './available';

export interface CrashReporter {
  recordError(error: Error): void;
  log(text: string): void;
  /** Ends the app, to see whether a report arrives. */
  crash(): void;
}

export interface CrashReporterKeys {
  /** Has the native part set the reporter's custom keys from the native preferences. */
  setCustomKeys(): Promise<void>;
}

export const crashReporter: CrashReporter = nativeModule<CrashReporter>(nativeName) ?? {
  recordError: doesNothing,
  log: doesNothing,
  crash: doesNothing,
};

export const RNBugTrackerDataProvider: CrashReporterKeys = nativeModule<CrashReporterKeys>(
  'RNBugTrackerDataProvider',
) ?? { setCustomKeys: doesNothing };
