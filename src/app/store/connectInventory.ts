import { asyncStorage } from '@/HomeDeviceInventory/asyncStorage';
import { registerNavigationWrapper } from '@/HomeDeviceInventory/globalNavigate';
import { keyValueStore } from '@/platform/keyValueStore';
import { navigationRef } from '@/services/navigation/navigationRef';

/** Hands the inventory what it needs of the app beside the store. */
export function connectInventory(): void {
  asyncStorage.register(keyValueStore);
  registerNavigationWrapper(navigationRef);
}
