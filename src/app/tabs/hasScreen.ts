import type { RouteName } from '@/config/routes';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

const stacks: Partial<Record<RouteName, () => Promise<{ groups: readonly RouteGroup[] }>>> = {
  DashboardStackNavigator: () => import('./DashboardStackNavigator'),
  DeviceStackNavigator: () => import('./DeviceStackNavigator'),
  MyDevicesStackNavigator: () => import('./MyDevicesStackNavigator'),
  ToolsStackNavigator: () => import('./ToolsStackNavigator'),
};

/** Whether a screen can be opened in a tab, which may not have been shown yet. */
export async function hasScreen(tab: RouteName, screen: RouteName): Promise<boolean> {
  const stack = await stacks[tab]?.();
  return stack?.groups.flat().some(({ name }) => name === screen) ?? false;
}
