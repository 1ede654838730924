import { disk } from '../phone/disk';
import { storageName } from '../phone/identity.web';
import type { Vault } from './simulatedVault';

/**
 * A browser has no secure store: whoever controls the page can ask for the secrets as the app does. What it can do
 * is to keep them out of sight, encrypted with a key that no script can read, in a database of their own.
 */
const tables = { keys: 'keys', secrets: 'secrets' };

let opened: Promise<IDBDatabase> | undefined;

function open(): Promise<IDBDatabase> {
  opened ??= new Promise((resolve, reject) => {
    const request = window.indexedDB.open(storageName, 1);
    request.onupgradeneeded = () => {
      for (const table of Object.values(tables)) request.result.createObjectStore(table);
    };
    request.onsuccess = () => {
      // Another tab wipes the phone.
      request.result.onversionchange = () => {
        request.result.close();
        opened = undefined;
      };
      resolve(request.result);
    };
    request.onerror = () => {
      opened = undefined;
      reject(request.error);
    };
  });
  return opened;
}

/** The app asks for a secret before its first screen. That there is none is known without opening the database. */
const markOf = (name: string) => `phone.vault/${name}`;

async function run<Result>(
  table: string,
  job: (store: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  const store = (await open()).transaction(table, 'readwrite').objectStore(table);
  return new Promise((resolve, reject) => {
    const request = job(store);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

let key: Promise<CryptoKey> | undefined;

const storedKey = () => run<CryptoKey | undefined>(tables.keys, (store) => store.get('key'));

async function findKey(): Promise<CryptoKey> {
  const stored = await storedKey();
  if (stored) return stored;
  const algorithm = { name: 'AES-GCM', length: 256 };
  const made = await window.crypto.subtle.generateKey(algorithm, false, ['encrypt', 'decrypt']);
  try {
    await run(tables.keys, (store) => store.add(made, 'key'));
    return made;
  } catch (error) {
    // Another tab was faster.
    const faster = await storedKey();
    if (faster) return faster;
    throw error;
  }
}

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const theKey = () => {
  key ??= findKey();
  return key;
};

export const vault: Vault = {
  async read(name) {
    if (disk.read(markOf(name)) === null) return undefined;
    const sealed = await run<Sealed | undefined>(tables.secrets, (store) => store.get(name));
    if (!sealed) return undefined;
    const { iv, data } = sealed;
    const secret = await window.crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await theKey(), data);
    return new TextDecoder().decode(secret);
  },
  async write(name, secret) {
    disk.write(markOf(name), '');
    const iv = window.crypto.getRandomValues(new Uint8Array(12));
    const data = await window.crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await theKey(),
      new TextEncoder().encode(secret),
    );
    await run(tables.secrets, (store) => store.put({ iv, data } satisfies Sealed, name));
  },
  remove: async (name) => void (await run(tables.secrets, (store) => store.delete(name))),
};
