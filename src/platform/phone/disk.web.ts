/*
 * Keeps the disk in the browser's localStorage, which outlives a reload. Names are stored behind
 * the prefix storageName, and names() strips it again, so callers don't see it or the origin's
 * other keys.
 */
import type { Disk } from './disk';
import { storageName, wipeStorage } from './identity.web';

export const disk: Disk = {
  read: (name) => window.localStorage.getItem(storageName + name),
  // setItem throws when the browser's quota is used up, and the error reaches the caller.
  write: (name, text) => window.localStorage.setItem(storageName + name, text),
  remove: (name) => window.localStorage.removeItem(storageName + name),
  names: () =>
    Object.keys(window.localStorage)
      .filter((key) => key.startsWith(storageName))
      .map((key) => key.slice(storageName.length)),
  wipe: wipeStorage,
};
