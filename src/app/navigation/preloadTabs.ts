import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { getCarrier } from '@/services/carrier';

/**
 * Has the browser fetch a registered user's first screen, layer by layer what `RootNavigator` is going to load, while
 * the phone's storage is still being read.
 */
export async function preloadTabs(): Promise<void> {
  if ((await keyValueStore.getItem(storageKeys.appLoginComplete)) !== 'true') return;
  const { tabBarType } = await getCarrier();
  await Promise.all([
    import('../tabs/DefaultTabNavigator'),
    ...(tabBarType === 'dashboard'
      ? [import('../tabs/DashboardStackNavigator'), import('@/dashboard/DashboardScreen')]
      : []),
  ]);
}
