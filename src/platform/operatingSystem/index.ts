import { Platform } from 'react-native';
import { selectFor } from './select';

export type OperatingSystem = 'android' | 'ios';

export const operatingSystem: OperatingSystem = Platform.OS === 'android' ? 'android' : 'ios';
export const isAndroid = operatingSystem === 'android';
export const isIOS = operatingSystem === 'ios';
export const isBrowser: boolean = false;

/** The value for the phone's system, as `Platform.select` gives it, also in a browser. */
export const selectByPlatform = selectFor(() => operatingSystem);
