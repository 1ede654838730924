/*
 * Tells whether the shield's native module is in the build, under the name that its lookup and
 * events share.
 */
import { isInBuild } from '../availability';

export const nativeName = 'RNWebShield';

export const isWebShieldAvailable = (): boolean => isInBuild(nativeName);
