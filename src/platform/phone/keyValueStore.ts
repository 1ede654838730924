/*
 * Keeps the app's pairs on the simulated disk, each name prefixed with the folder, so that listing
 * and clearing leave the other entries on that disk alone.
 */
import type { KeyValueStore } from '../keyValueStore';
import { disk } from './disk';
import { standIn } from './standIn';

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
  // A key that isn't stored keeps its place in the result.
  multiGet: (keys: readonly string[]) => keys.map((key): [string, string | null] => [key, read(key)]),
  multiSet(entries: readonly [string, string][]) {
    for (const [key, value] of entries) write(key, value);
  },
  multiRemove: (keys: readonly string[]) => keys.forEach(remove),
  getAllKeys: storedKeys,
  // The list of keys is complete before the first removal, so removing can't upset the walk.
  clear: () => storedKeys().forEach(remove),
});
