/*
 * Gives AsyncStorage a narrower, promise-based type, so callers depend on this interface instead
 * of the package.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

/** Plain texts by key, kept over a restart. */
export interface KeyValueStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  multiGet(keys: readonly string[]): Promise<readonly [string, string | null][]>;
  multiSet(entries: readonly [string, string][]): Promise<void>;
  multiRemove(keys: readonly string[]): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
  clear(): Promise<void>;
}

/**
 * The cast through `unknown` switches off the compiler's check, so a signature that differs shows
 * up only at run time.
 */
export const keyValueStore = AsyncStorage as unknown as KeyValueStore;
