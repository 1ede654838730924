/*
 * Registers the device route with a direct import, so component and options load together with
 * this module.
 */
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { CurrentDeviceScreen, currentDeviceScreenOptions } from './CurrentDeviceScreen';

export const HomeScreenStack: RouteGroup = [
  { name: 'CurrentDeviceScreen', component: CurrentDeviceScreen, options: currentDeviceScreenOptions },
];
