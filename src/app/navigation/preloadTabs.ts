import { storageKeys } from '@/config/storageKeys';
import { getCarrier } from '@/services/carrier';
import { loadParsers } from '@/services/features/featureParser';
import { getValue } from '@/services/storage/storedValues';
import { DefaultTabNavigator } from './RootNavigator';

/**
 * Loads a registered user's first screen while the phone's storage is still being read. `RootNavigator` then draws it
 * in one go, where it would wait for it layer by layer.
 */
export async function preloadTabs(): Promise<void> {
  if ((await getValue(storageKeys.APP_LOGIN_COMPLETE)) !== 'true') return;
  const { tabBarType } = await getCarrier();
  await Promise.all([
    DefaultTabNavigator.preload?.(),
    import('../tabs/preloadFirstTab').then(({ preloadFirstTab }) => preloadFirstTab(tabBarType)),
    loadParsers(),
  ]);
}
