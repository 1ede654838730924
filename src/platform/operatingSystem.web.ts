/*
 * Takes the system from `identity` once, at load, so the flags and `selectByPlatform` agree from
 * then on.
 */
import { identity } from './phone/identity.web';

export const operatingSystem = identity.operatingSystem;
export const isAndroid = operatingSystem === 'android';
export const isIOS = operatingSystem === 'ios';
export const isBrowser: boolean = true;

export function selectByPlatform<Value>(choices: { android?: Value; ios?: Value; default?: Value }) {
  // A key that is present wins over `default`, even if its value is undefined.
  return operatingSystem in choices ? choices[operatingSystem] : choices.default;
}
