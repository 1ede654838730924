import * as keychain from 'expo-secure-store';
import { nativeModule } from '../native/nativeModule';

export type SecureLocation = 'default' | 'shared';

export interface SecureStorage {
  setString(key: string, value: string, location: SecureLocation): Promise<void>;
  /** Nothing when the key isn't stored in this location. */
  getString(key: string, location: SecureLocation): Promise<string | undefined>;
  removeObject(key: string, location: SecureLocation): Promise<void>;
}

const service = (location: SecureLocation) => ({
  keychainService: location,
  // A push message may need a token while the phone is locked.
  keychainAccessible: keychain.AFTER_FIRST_UNLOCK,
});

export const RNSecureKeyValueStorage: SecureStorage = nativeModule<SecureStorage>(
  'RNSecureKeyValueStorage',
) ?? {
  setString: (key, value, location) => keychain.setItemAsync(key, value, service(location)),
  getString: async (key, location) => (await keychain.getItemAsync(key, service(location))) ?? undefined,
  removeObject: (key, location) => keychain.deleteItemAsync(key, service(location)),
};
