import { AuthenticationType, supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import { nativeModule } from '../native/nativeModule';
import { biometricCodes } from './codes';

export interface Biometrics {
  getConstants(): Partial<Record<keyof typeof biometricCodes, number>>;
  /** The code of the sensor that the phone offers. Android tells it only to a build with `USE_BIOMETRIC`. */
  biometricsAvailability(): Promise<number | null | undefined>;
}

export const RNBiometrics: Biometrics = nativeModule<Biometrics>('RNBiometrics') ?? {
  getConstants: () => biometricCodes,
  async biometricsAvailability() {
    const sensors = await supportedAuthenticationTypesAsync();
    if (sensors.includes(AuthenticationType.FACIAL_RECOGNITION)) return biometricCodes.BIOMETRIC_FACE;
    if (sensors.includes(AuthenticationType.FINGERPRINT)) return biometricCodes.BIOMETRIC_TOUCH;
    return biometricCodes.BIOMETRIC_NONE;
  },
};
