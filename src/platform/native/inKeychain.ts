import { AFTER_FIRST_UNLOCK, getItem, setItem } from 'expo-secure-store';
import { Settings } from 'react-native';
import { isIOS } from '../operatingSystem';

/** A small record that outlives a restart. */
export interface Kept<Value extends object> {
  get(): Value;
  change(part: Partial<Value>): void;
}

// A push message may start the app while the phone is locked.
const options = { keychainAccessible: AFTER_FIRST_UNLOCK };

/** Keeps in the keychain what the app's native part would keep, in a build without one. */
export function inKeychain<Value extends object>(name: string, initial: () => Value): Kept<Value> {
  // An iPhone's keychain outlasts the app, its settings don't: without this mark the record is an earlier install's.
  const mark = `inKeychain.${name}`;
  const stored = () => (isIOS && !Settings.get(mark) ? null : getItem(name, options));
  let value: Value | undefined;
  const get = (): Value => {
    value ??= { ...initial(), ...(JSON.parse(stored() ?? '{}') as Partial<Value>) };
    return value;
  };
  return {
    get,
    change(part) {
      const next = { ...get(), ...part };
      const text = JSON.stringify(next);
      if (text === JSON.stringify(get())) return;
      setItem(name, text, options);
      if (isIOS) Settings.set({ [mark]: true });
      value = next;
    },
  };
}
