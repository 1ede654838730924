import { asyncStorage } from '@/HomeDeviceInventory/asyncStorage';
import { registerNavigationWrapper } from '@/HomeDeviceInventory/globalNavigate';
import { navigationRef } from '@/services/navigation/navigationRef';
import { getValue, storeValue } from '@/services/storage/storedValues';

/** Hands the inventory what it needs of the app beside the store. */
export function connectInventory(): void {
  asyncStorage.register({ getItem: getValue, setItem: storeValue });
  registerNavigationWrapper(navigationRef);
}
