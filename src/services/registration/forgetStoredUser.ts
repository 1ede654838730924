import { storageKeys as keys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { ownersByKeyStart, storageOwners } from './storageOwners';

const ofUser: readonly string[] = (Object.keys(keys) as (keyof typeof keys)[])
  .filter((name) => storageOwners[name] === 'user')
  .map((name) => keys[name]);

const beginsAsUsers = (key: string) =>
  Object.entries(ownersByKeyStart).some(([start, owner]) => owner === 'user' && key.startsWith(start));

/** For a registration that ends without a sign-out, which would wipe the whole store. */
export async function forgetStoredUser(): Promise<void> {
  const stored = await keyValueStore.getAllKeys();
  await keyValueStore.multiRemove(stored.filter((key) => ofUser.includes(key) || beginsAsUsers(key)));
}
