/*
 * Names the protection-report native module and tells whether this build has it.
 */
import { isInBuild } from '../availability';

export const nativeName = 'RNProtectionReport';

export const isProtectionReportAvailable = (): boolean => isInBuild(nativeName);
