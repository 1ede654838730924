/*
 * Chooses what a device tab shows first, from the user's features. The same mapping from features
 * to a screen type serves rendering and preloading, so the screen that is loaded early is the one
 * drawn later. The choice is made on each render, which lets the header and body switch together
 * when the features change.
 */
import { type ComponentType, useLayoutEffect } from 'react';
import type { Features } from '@/config/features/featureTypes';
import { CurrentDeviceScreen, currentDeviceScreenOptions } from '@/HomeTab/CurrentDeviceScreen';
import { DeviceChooserScreen, myDevicesOptions } from '@/homeDevices/HomeDevicesStack';
import { getFeatures, useFeatures } from '@/services/features/features';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { lazyScreen, type Preloadable } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

type DeviceInventoryScreenType = 'SINGLE' | 'NATIVE' | 'ACCOUNT_PAGE';

/** Whether the user's plan covers this phone alone, or devices of a home, and which screen lists those. */
function screenTypeFor({ homeFeature, deviceInventoryFeature }: Features): DeviceInventoryScreenType {
  // Without homeFeature the inventory type isn't looked at; with it, a missing type falls back to
  // NATIVE.
  if (!homeFeature) return 'SINGLE';
  return deviceInventoryFeature?.type ?? 'NATIVE';
}

const MyDevicesScreen = lazyScreen(() => import('@/HomeDeviceInventory/MyDevicesScreen'), 'MyDevicesScreen');

const screens: Record<DeviceInventoryScreenType, ComponentType & Preloadable> = {
  SINGLE: CurrentDeviceScreen,
  NATIVE: DeviceChooserScreen,
  ACCOUNT_PAGE: MyDevicesScreen,
};

/** The first screen of the device tabs follows the feature set, also when that changes while it is shown. */
function PostRegistrationScreen() {
  const navigation = useAppNavigation();
  const type = screenTypeFor(useFeatures());
  // A layout effect sets the header before the screen is painted, so the title of the other kind
  // doesn't flash by.
  useLayoutEffect(() => {
    navigation.setOptions(type === 'SINGLE' ? currentDeviceScreenOptions : myDevicesOptions);
  }, [navigation, type]);
  const Screen = screens[type];
  // A type that isn't a key of screens, which could only arrive at run time, draws nothing instead
  // of crashing.
  return Screen ? <Screen /> : null;
}

/**
 * Waits for the features first, since they decide which screen has to be loaded.
 */
const preload = async () => screens[screenTypeFor(await getFeatures())]?.preload?.();

export const PostRegistrationScreenStack: RouteGroup = [
  { name: 'PostRegistrationScreen', component: Object.assign(PostRegistrationScreen, { preload }) },
];

export const MyDevicesStack: RouteGroup = [
  { name: 'MyDevicesScreen', component: MyDevicesScreen, options: myDevicesOptions },
];
