/*
 * Tells whether this build contains the hardware tests' native module.
 */
import { isInBuild } from '../availability';

export const nativeName = 'RNQBHardwareTests';

export const isHardwareTestsAvailable = (): boolean => isInBuild(nativeName);
