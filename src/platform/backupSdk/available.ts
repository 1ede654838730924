/*
 * Tells by one shared native name whether the build includes the backup.
 */
import { isInBuild } from '../availability';

export const nativeName = 'RNSynchronoss';

export const isBackupAvailable = (): boolean => isInBuild(nativeName);
