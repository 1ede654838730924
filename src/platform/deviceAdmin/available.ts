/*
 * Tells whether the build has the device administrator's native module, by name alone.
 */
import { isInBuild } from '../availability';

export const nativeName = 'QuenbyDiagnostics';

export const isDeviceAdminAvailable = (): boolean => isInBuild(nativeName);
