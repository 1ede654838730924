import { Platform } from 'react-native';

export type OperatingSystem = 'android' | 'ios';

export let operatingSystem: OperatingSystem = Platform.OS === 'android' ? 'android' : 'ios';
export let isAndroid = operatingSystem === 'android';
export let isIOS = operatingSystem === 'ios';
export const isBrowser: boolean = false;

interface Choices<Value> {
  android?: Value;
  ios?: Value;
  default?: Value;
}

/** The value for the phone's system, as `Platform.select` gives it, also in a browser. */
export function selectByPlatform<Value>(
  choices: { android: Value; ios: Value } | (Choices<Value> & { default: Value }),
): Value;
export function selectByPlatform<Value>(choices: Choices<Value>): Value | undefined;
export function selectByPlatform<Value>(choices: Choices<Value>): Value | undefined {
  return operatingSystem in choices ? choices[operatingSystem] : choices.default;
}

/** Lets a test look at both systems. What a module has read while it loaded stays as it is. */
export function pretendToBe(system: OperatingSystem): void {
  operatingSystem = system;
  isAndroid = system === 'android';
  isIOS = system === 'ios';
}
