import type { NavigationState, PartialState } from '@react-navigation/native';
import type { RouteName } from '../../config/routes';
import { navigationRef } from '../../services/navigation/navigationRef';
import { resolvePath } from './linkTable';
import { pathOfLink } from './pathOfLink';

/** They stand alone in their tab; every other one opens over the first screen. */
const firstScreens: readonly RouteName[] = [
  'ExtraScreen',
  'DashboardScreen',
  'Dashboard',
  'MyDevicesScreen',
  'CurrentDeviceScreen',
];

/**
 * Opens the screen that a link names, when its tab is there. Back leads to the tab's first screen. Links that name
 * nothing of the app are left alone.
 */
export function openLink(link: string): void {
  const path = pathOfLink(link);
  const target = path === undefined ? undefined : resolvePath(path);
  if (!target || !navigationRef.isReady() || !hasTab(navigationRef.getRootState(), target.tab)) return;
  navigationRef.navigate('DefaultTabNavigator', {
    screen: target.tab,
    params: {
      screen: target.screen,
      params: target.params,
      initial: firstScreens.includes(target.screen),
      pop: true,
    },
  });
}

function hasTab(state: NavigationState | PartialState<NavigationState> | undefined, tab: string): boolean {
  const tabs = state?.routes.find(({ name }) => name === 'DefaultTabNavigator')?.state;
  return tabs?.routeNames?.includes(tab) ?? false;
}
