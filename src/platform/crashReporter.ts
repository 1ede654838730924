import { preferences } from './nativePreferences';
import { isSimulated } from './phone/isSimulated';
import { nativeModule } from './phone/nativeModule';
import { received } from './phone/received';
import { standIn } from './phone/standIn';

export interface CrashReporter {
  recordError(error: Error): void;
  log(text: string): void;
}

export interface CrashReporterKeys {
  /** Has the native part set the reporter's custom keys from the native preferences. */
  setCustomKeys(): Promise<void>;
}

let keys: Record<string, string> = {};
let lines: string[] = [];

/** A report also shows in the console, so that no failure goes unseen while the app is built. */
export const crashReporter: CrashReporter = nativeModule<CrashReporter>('RNCrashReporter') ?? {
  recordError(error) {
    received.crashes.push({ message: error.message, keys, log: lines, error });
    lines = [];
    if (!isTest) console.error('Crash reporter:', error);
  },
  log: (text) => void lines.push(text),
};

const isTest = isSimulated && process.env.JEST_WORKER_ID !== undefined;

export const RNBugTrackerDataProvider: CrashReporterKeys =
  nativeModule<CrashReporterKeys>('RNBugTrackerDataProvider') ??
  standIn('RNBugTrackerDataProvider', {
    setCustomKeys() {
      const { APP_INSTALL_ID, APP_BRANDING_KEY } = preferences.get();
      keys = {
        APP_INSTALL_ID: String(APP_INSTALL_ID ?? ''),
        APP_BRANDING_KEY: String(APP_BRANDING_KEY ?? ''),
      };
    },
  });
