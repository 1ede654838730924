/*
 * Fixes the system at load from `identity`, so a browser runs as Android or iOS with `isBrowser`
 * true.
 */
import { identity } from '../phone/identity.web';
import { selectFor } from './select';

export const operatingSystem = identity.operatingSystem;
export const isAndroid = operatingSystem === 'android';
export const isIOS = operatingSystem === 'ios';
export const isBrowser: boolean = true;
export const selectByPlatform = selectFor(() => operatingSystem);
