import type { OperatingSystem } from '.';
import { selectFor } from './select';

export let operatingSystem: OperatingSystem = 'ios';
export let isAndroid = false;
export let isIOS = true;
export const isBrowser: boolean = false;
export const selectByPlatform = selectFor(() => operatingSystem);

/** Lets a test look at both systems. What a module has read while it loaded stays as it is. */
export function pretendToBe(system: OperatingSystem): void {
  operatingSystem = system;
  isAndroid = system === 'android';
  isIOS = system === 'ios';
}
