/*
 * Tells whether the build holds the native module, by name.
 */
import { isInBuild } from '../availability';

export const nativeName = 'RNAvastWifiSecurity';

export const isWifiSecurityAvailable = (): boolean => isInBuild(nativeName);
