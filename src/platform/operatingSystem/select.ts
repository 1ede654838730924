/*
 * Builds a `selectByPlatform` around a function that names the system. It is asked at each call,
 * so a later change of system takes effect.
 */
import type { OperatingSystem } from '.';

interface Choices<Value> {
  android?: Value;
  ios?: Value;
  default?: Value;
}

interface Select {
  <Value>(choices: { android: Value; ios: Value } | (Choices<Value> & { default: Value })): Value;
  <Value>(choices: Choices<Value>): Value | undefined;
}

export const selectFor = (system: () => OperatingSystem) =>
  (<Value>(choices: Choices<Value>) => (system() in choices ? choices[system()] : choices.default)) as Select;
