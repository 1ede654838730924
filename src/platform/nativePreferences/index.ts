import { asynchronous } from '../native/asynchronous';
import { inKeychain } from '../native/inKeychain';
import { nativeModule } from '../native/nativeModule';
import { type Preferences, preferencesIn } from './preferencesIn';

/** The few values that the app's native part reads too; clearing the key-value store leaves them. */
export interface NativePreferences {
  getBool(key: string): Promise<boolean | null>;
  setBool(key: string, value: boolean): Promise<void>;
  getString(key: string): Promise<string | null>;
  setString(key: string, value: string): Promise<void>;
  removeObject(key: string): Promise<void>;
}

export const RNKeyValueStorage: NativePreferences =
  nativeModule<NativePreferences>('RNKeyValueStorage') ??
  asynchronous(preferencesIn(inKeychain<Preferences>('preferences', () => ({}))));
