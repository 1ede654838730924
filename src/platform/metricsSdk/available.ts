/*
 * Tells by the module's shared name whether this build contains it.
 */
import { isInBuild } from '../availability';

export const nativeName = 'QuenbySdk';

export const isMetricsSdkAvailable = (): boolean => isInBuild(nativeName);
