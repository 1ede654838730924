/*
 * Names the analytics native module and tells whether this build has it.
 */
import { isInBuild } from '../availability';

export const nativeName = 'RNProductAnalytics';

export const isProductAnalyticsAvailable = (): boolean => isInBuild(nativeName);
