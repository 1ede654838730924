/*
 * Tells whether the build contains the native support module.
 */
import { isInBuild } from '../availability';

export const nativeName = 'RNQuenbySupport';

export const isRemoteSupportAvailable = (): boolean => isInBuild(nativeName);
