import { isSimulated } from './isSimulated';

/** What the simulated phone keeps over a restart: texts by name, read at once. */
export interface Disk {
  read(name: string): string | null;
  write(name: string, text: string): void;
  remove(name: string): void;
  names(): string[];
  wipe(): void;
}

function inMemory(): Disk {
  const texts = new Map<string, string>();
  return {
    read: (name) => texts.get(name) ?? null,
    write: (name, text) => void texts.set(name, text),
    remove: (name) => void texts.delete(name),
    names: () => [...texts.keys()],
    wipe: () => texts.clear(),
  };
}

/** On a phone whose host lacks the app's own native part, its stand-ins still remember what the user decided. */
function inKeychain(): Disk {
  const keychain = require('expo-secure-store') as typeof import('expo-secure-store');
  return {
    ...inMemory(),
    read: (name) => keychain.getItem(name),
    write: (name, text) => keychain.setItem(name, text),
  };
}

export const disk: Disk = isSimulated ? inMemory() : inKeychain();
