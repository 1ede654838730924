/*
 * Answers with the code of one sensor kept under "biometrics": face at first on iOS, touch
 * elsewhere, until `setSensor` changes it.
 */
import { isIOS } from '../operatingSystem';
import { remember } from '../phone/remember';
import { standIn } from '../phone/standIn';
import type { Biometrics } from '.';
import { biometricCodes } from './codes';

type Sensor = 'NONE' | 'FACE' | 'TOUCH';

const built = remember<{ sensor: Sensor }>('biometrics', () => ({ sensor: isIOS ? 'FACE' : 'TOUCH' }));

export const RNBiometrics: Biometrics = {
  getConstants: () => biometricCodes,
  ...standIn('RNBiometrics', {
    // The kept name completes the key: 'FACE' reads `BIOMETRIC_FACE`, which is 1.
    biometricsAvailability: () => biometricCodes[`BIOMETRIC_${built.get().sensor}`],
  }),
};

export const controls = {
  setSensor: (sensor: Sensor) => built.change({ sensor }),
};
