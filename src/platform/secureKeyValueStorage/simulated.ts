/*
 * Keeps secrets in the vault under location and key together, so 'default/token' and
 * 'shared/token' are separate entries.
 */
import { standIn } from '../phone/standIn';
import type { SecureLocation, SecureStorage } from '.';
import { vault } from './simulatedVault';

export const RNSecureKeyValueStorage: SecureStorage = standIn('RNSecureKeyValueStorage', {
  setString: (key: string, value: string, location: SecureLocation) =>
    vault.write(`${location}/${key}`, value),
  getString: (key: string, location: SecureLocation) => vault.read(`${location}/${key}`),
  removeObject: (key: string, location: SecureLocation) => vault.remove(`${location}/${key}`),
});

export const controls = {
  read: (key: string, location: SecureLocation = 'default') => vault.read(`${location}/${key}`),
};
