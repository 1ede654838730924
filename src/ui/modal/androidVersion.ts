import { deviceInfo } from '@/platform/deviceInfo';
import { isAndroid } from '@/platform/operatingSystem';

export const isAndroidVersion13OrAbove = (): boolean => isAndroid && deviceInfo.getApiLevel() >= 33;
/** @offered No layout needs it: the window reaches below the system's bars on every version. */
export const isAndroidVersion15OrAbove = (): boolean => isAndroid && deviceInfo.getApiLevel() >= 35;
