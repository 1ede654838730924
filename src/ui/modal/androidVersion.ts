import { deviceInfo } from '@/platform/deviceInfo';
import { isAndroid } from '@/platform/operatingSystem';

export const isAndroidVersion13OrAbove = (): boolean => isAndroid && deviceInfo.getApiLevel() >= 33;
export const isAndroidVersion15OrAbove = (): boolean => isAndroid && deviceInfo.getApiLevel() >= 35;
