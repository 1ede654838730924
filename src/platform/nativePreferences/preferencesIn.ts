/*
 * Turns a kept record into the getters and setters of a preference store, so the same rules hold
 * for whichever record is passed in.
 */
import type { Kept } from '../native/inKeychain';

export type Preferences = Record<string, boolean | string | undefined>;

export const preferencesIn = (preferences: Kept<Preferences>) => ({
  getBool(key: string) {
    const value = preferences.get()[key];
    // Booleans and strings share the keys: after `setString('a', 'x')`, `getBool('a')` gives null.
    return typeof value === 'boolean' ? value : null;
  },
  setBool: (key: string, value: boolean) => preferences.change({ [key]: value }),
  getString(key: string) {
    const value = preferences.get()[key];
    return typeof value === 'string' ? value : null;
  },
  setString: (key: string, value: string) => preferences.change({ [key]: value }),
  removeObject: (key: string) => preferences.change({ [key]: undefined }),
});
