import type { StorageKey } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';

type Listener = (value: string | null) => void;

const listeners = new Map<string, Set<Listener>>();

/** Writes a text, or removes it when the value is null, and then tells everybody who shows it. */
export async function storeValue(key: StorageKey, value: string | null | undefined): Promise<void> {
  await (value == null ? keyValueStore.removeItem(key) : keyValueStore.setItem(key, value));
  for (const listener of [...(listeners.get(key) ?? [])]) listener(value ?? null);
}

export const getValue = (key: string): Promise<string | null> => keyValueStore.getItem(key);

/** Hears the writes of `storeValue`, not those that go straight to the key-value store. */
export function onValueStored(key: string, listener: Listener): () => void {
  const ofKey = listeners.get(key) ?? new Set();
  listeners.set(key, ofKey.add(listener));
  return () => {
    ofKey.delete(listener);
  };
}
