/*
 * Maps the kinds of biometrics to their codes and back, and asks the device for its own.
 */
import { RNBiometrics } from '@/platform/biometrics';
import { biometricCodes } from '@/platform/biometrics/codes';
import { twoWay } from './twoWay';

const constants = RNBiometrics.getConstants();

/**
 * The native constant comes first, then the fallback table; `??` keeps a code of 0.
 */
export const BiometricType = twoWay(
  ['NONE', 'FACE', 'TOUCH'],
  (name) => constants[`BIOMETRIC_${name}`] ?? biometricCodes[`BIOMETRIC_${name}`],
);

export const biometricAvailable = async (): Promise<number | undefined> =>
  (await RNBiometrics.biometricsAvailability()) ?? undefined;
