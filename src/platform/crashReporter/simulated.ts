/*
 * Collects crash reports in `received.crashes` instead of sending them. Log lines and custom keys
 * gather in `nextReport`, and `recordError` puts both into the report it adds.
 */
import { preferences } from '../nativePreferences/simulated';
import { isDrawn } from '../phone/draw';
import { leaveApp } from '../phone/presence';
import { received } from '../phone/received';
import { untilRestart } from '../phone/reset';
import { standIn } from '../phone/standIn';
import type { CrashReporter, CrashReporterKeys } from '.';

const nextReport = untilRestart(() => ({ keys: {} as Record<string, string>, log: [] as string[] }));

/** In a browser a report also shows in the console, so that no failure goes unseen while the app is built. */
export const crashReporter: CrashReporter = {
  recordError(error) {
    received.crashes.push({ message: error.message, ...nextReport, error });
    // A new array, because the report just added holds the old one; emptying that would erase its
    // log. The keys stay for later reports.
    nextReport.log = [];
    if (isDrawn) console.error('Crash reporter:', error);
  },
  log(text) {
    nextReport.log.push(text);
    if (isDrawn) console.warn(text);
  },
  crash() {
    // Recorded first, so the report exists before the app is left.
    crashReporter.recordError(new Error('Test crash'));
    void leaveApp();
  },
};

export const RNBugTrackerDataProvider: CrashReporterKeys = standIn('RNBugTrackerDataProvider', {
  setCustomKeys() {
    const { APP_INSTALL_ID, APP_BRANDING_KEY } = preferences.get();
    // A missing preference becomes an empty string; `String` alone would give the text
    // "undefined".
    nextReport.keys = {
      APP_INSTALL_ID: String(APP_INSTALL_ID ?? ''),
      APP_BRANDING_KEY: String(APP_BRANDING_KEY ?? ''),
    };
  },
});

export const controls = {
  reports: () => received.crashes,
};
