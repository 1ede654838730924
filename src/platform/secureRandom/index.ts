import { getRandomValues } from 'expo-crypto';
import { nativeModule } from '../native/nativeModule';
import { randomNumbers } from './randomNumbers';

export interface SecureRandom {
  /** A fraction from 0 to below 1. */
  generateRandomValue(): Promise<number>;
  /** A whole number; it may be either bound. */
  generateRandomValueInRange(low: number, high: number): Promise<number>;
}

export const RNSecureRandomNumber: SecureRandom =
  nativeModule<SecureRandom>('RNSecureRandomNumber') ??
  randomNumbers(() => getRandomValues(new Uint32Array(1))[0] ?? 0);
