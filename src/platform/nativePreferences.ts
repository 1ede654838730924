import { nativeModule } from './phone/nativeModule';
import { remember } from './phone/remember';
import { standIn } from './phone/standIn';

/** The few values that the app's native part reads too; clearing the key-value store leaves them. */
export interface NativePreferences {
  getBool(key: string): Promise<boolean | null>;
  setBool(key: string, value: boolean): Promise<void>;
  getString(key: string): Promise<string | null>;
  setString(key: string, value: string): Promise<void>;
  removeObject(key: string): Promise<void>;
}

export const preferences = remember<Record<string, boolean | string | undefined>>('preferences', () => ({}));

export const RNKeyValueStorage: NativePreferences =
  nativeModule<NativePreferences>('RNKeyValueStorage') ??
  standIn('RNKeyValueStorage', {
    getBool(key: string) {
      const value = preferences.get()[key];
      // A missing key and a string both give null; a stored false stays false, so callers can tell
      // it from "never set".
      return typeof value === 'boolean' ? value : null;
    },
    setBool: (key: string, value: boolean) => preferences.change({ [key]: value }),
    getString(key: string) {
      const value = preferences.get()[key];
      return typeof value === 'string' ? value : null;
    },
    setString: (key: string, value: string) => preferences.change({ [key]: value }),
    // Writes undefined, which both getters answer with null.
    removeObject: (key: string) => preferences.change({ [key]: undefined }),
  });
