/*
 * Keeps each secure value in the vault under the path `location/key`, so the same key in two
 * locations names two separate entries.
 */
import type { SecureLocation, SecureStorage } from '../secureKeyValueStorage';
import { standIn } from './standIn';
import { vault } from './vault';

export const secureStorage: SecureStorage = standIn('RNSecureKeyValueStorage', {
  setString: (key: string, value: string, location: SecureLocation) =>
    vault.write(`${location}/${key}`, value),
  getString: (key: string, location: SecureLocation) => vault.read(`${location}/${key}`),
  removeObject: (key: string, location: SecureLocation) => vault.remove(`${location}/${key}`),
});
