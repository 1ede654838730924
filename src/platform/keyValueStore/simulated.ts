/*
 * Keeps the app's entries on the simulated disk under one prefix. Reading, writing and removing
 * add the prefix and listing strips it, so the key `theme` is stored as `app/theme` and callers
 * see only `theme`.
 */
import { disk } from '../phone/disk';
import { standIn } from '../phone/standIn';
import type { KeyValueStore } from '.';

const folder = 'app/';
const storedKeys = () =>
  disk
    .names()
    .filter((name) => name.startsWith(folder))
    .map((name) => name.slice(folder.length));
const read = (key: string) => disk.read(folder + key);
const write = (key: string, value: string) => disk.write(folder + key, value);
const remove = (key: string) => disk.remove(folder + key);

export const keyValueStore: KeyValueStore = standIn('keyValueStore', {
  getItem: read,
  setItem: write,
  removeItem: remove,
  multiGet: (keys: readonly string[]) => keys.map((key): [string, string | null] => [key, read(key)]),
  multiSet(entries: readonly [string, string][]) {
    for (const [key, value] of entries) write(key, value);
  },
  multiRemove: (keys: readonly string[]) => keys.forEach(remove),
  getAllKeys: storedKeys,
  // `storedKeys` builds a new array before the first removal, so deleting cannot upset the loop.
  // Names outside the folder stay.
  clear: () => storedKeys().forEach(remove),
});

export const controls = {
  /** As if the app had stored it in an earlier run. */
  put: write,
  /** All that the app has stored, by key. */
  state: () => Object.fromEntries(storedKeys().map((key) => [key, read(key)])),
};
