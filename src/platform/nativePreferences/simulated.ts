import { remember } from '../phone/remember';
import { standIn } from '../phone/standIn';
import type { NativePreferences } from '.';
import { type Preferences, preferencesIn } from './preferencesIn';

export const preferences = remember<Preferences>('preferences', () => ({}));

export const RNKeyValueStorage: NativePreferences = standIn('RNKeyValueStorage', preferencesIn(preferences));

export const controls = {
  state: preferences.get,
};
