/*
 * Tells whether the build has the chat's native module, by name alone.
 */
import { isInBuild } from '../availability';

export const nativeName = 'RNIntercom';

export const isChatAvailable = (): boolean => isInBuild(nativeName);
