import { ownerOf, type StorageKey } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { isUnregistered } from '../appStore';

type Listener = (value: string | null) => void;

const listeners = new Map<string, Set<Listener>>();

function notify(key: StorageKey, value: string | null): void {
  for (const listener of [...(listeners.get(key) ?? [])]) listener(value);
}

/**
 * A screen, an answer or a vendor's event may come after the end of the registration that it belongs to. What it
 * tells about that user would reach the next one.
 */
const isLate = (key: StorageKey) => ownerOf(key) === 'user' && isUnregistered();

/** Writes a text, or removes it when the value is null, and then tells everybody who shows it. */
export async function storeValue(key: StorageKey, value: string | null | undefined): Promise<void> {
  if (value == null) await keyValueStore.removeItem(key);
  else if (isLate(key)) return;
  else await keyValueStore.setItem(key, value);
  notify(key, value ?? null);
}

/** All in one write: parts of two records would make a third one. */
export async function storeValues(values: readonly [StorageKey, string][]): Promise<void> {
  const timely = values.filter(([key]) => !isLate(key));
  await keyValueStore.multiSet(timely);
  for (const [key, value] of timely) notify(key, value);
}

/** Without telling anybody: the app starts anew. */
export const removeAllValues = (): Promise<void> => keyValueStore.clear();

export const getValue = (key: string): Promise<string | null> => keyValueStore.getItem(key);

/** Hears the writes of this file, not those that go straight to the key-value store. */
export function onValueStored(key: string, listener: Listener): () => void {
  const ofKey = listeners.get(key) ?? new Set();
  listeners.set(key, ofKey.add(listener));
  return () => {
    ofKey.delete(listener);
  };
}
