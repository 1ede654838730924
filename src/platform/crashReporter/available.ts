/*
 * Tells whether the build has the crash reporter's native module, by name alone.
 */
import { isInBuild } from '../availability';

export const nativeName = 'RNCrashReporter';

export const isCrashReporterAvailable = (): boolean => isInBuild(nativeName);
