import { RNKeyValueStorage } from '@/platform/nativePreferences';

/** The few values that the native part of the app reads as well. */
export const nativePreferences = {
  getBool: (key: string) => RNKeyValueStorage.getBool(key),
  setBool: (key: string, value: boolean) => RNKeyValueStorage.setBool(key, value),
  getString: (key: string) => RNKeyValueStorage.getString(key),
  setString: (key: string, value: string) => RNKeyValueStorage.setString(key, value),
  removeObject: (key: string) => RNKeyValueStorage.removeObject(key),
};
