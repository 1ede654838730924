import { ownerOf } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';

/** For a registration that ends without a sign-out, which would wipe the whole store. */
export async function forgetStoredUser(): Promise<void> {
  const stored = await keyValueStore.getAllKeys();
  await keyValueStore.multiRemove(stored.filter((key) => ['user', 'newcomer'].includes(ownerOf(key) ?? '')));
}
