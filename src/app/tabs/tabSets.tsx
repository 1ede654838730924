/*
 * Defines the bottom tabs, picks the set for a tenant and carrier, and preloads a tab together
 * with its first screen. Each tab carries a lazily imported navigator and a function that finds
 * the first screen's own preload in a route group. tabsFor returns these shared objects, and
 * preloadTab takes one of them to start both loads.
 */
import type { ComponentType } from 'react';
import type { RouteName } from '@/config/routes';
import type { TabConfiguration } from '@/config/tenantTypes';
import { DashboardStack } from '@/dashboard/DashboardStack';
import { ExtrasStack, toolsTitle } from '@/extras/ExtrasStack';
import { localize } from '@/localization/localize';
import { QBHPlusMobileStack } from '@/QBHPlusMobile/QBHPlusMobileStack';
import { lazyScreen, type Preloadable } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { WaitingUnderHeader } from '@/ui/navigation/WaitingUnderHeader';
import type { TabIconName } from './TabIcon';

export interface Tab {
  name: RouteName;
  label: string;
  icon: TabIconName;
  component: ComponentType & Preloadable;
  /**
   * Gives undefined when there is nothing to preload; Promise.all in preloadTab accepts that as
   * well as a promise.
   */
  preloadFirstScreen: () => Promise<unknown> | undefined;
}

const title = localize('TITLE');

/**
 * lazyScreen picks an export by name, so the loaded component is wrapped in an object under
 * 'Stack'. The header title goes to the placeholder, which has to stand in before the real stack
 * and its header exist.
 */
const stack = (load: () => Promise<ComponentType>, header: string) =>
  lazyScreen(async () => ({ Stack: await load() }), 'Stack', <WaitingUnderHeader title={header} />);

/**
 * Yields undefined if the group has no such route or the route's component can't be preloaded, so
 * a wrong name goes unnoticed here.
 */
const preloadIn = (group: RouteGroup, first: RouteName) =>
  group.find(({ name }) => name === first)?.component.preload?.();

/**
 * Shared by both dashboards, which use the same route name and therefore must not stand in one set
 * together.
 */
const dashboard = { name: 'DashboardStackNavigator', label: title('Dashboard'), icon: 'Dashboard' } as const;
const phoneDashboard: Tab = {
  ...dashboard,
  component: stack(
    async () => (await import('./DashboardStackNavigator')).QBDashboardStackNavigator,
    dashboard.label,
  ),
  preloadFirstScreen: () => preloadIn(DashboardStack, 'DashboardScreen'),
};
const homeDashboard: Tab = {
  ...dashboard,
  component: stack(
    async () => (await import('./DashboardStackNavigator')).HomeDashboardStackNavigator,
    dashboard.label,
  ),
  // The home dashboard opens on a different route than the phone one, so it looks in another
  // group.
  preloadFirstScreen: () => preloadIn(QBHPlusMobileStack, 'Dashboard'),
};

const myDevice: Tab = {
  name: 'DeviceStackNavigator',
  label: title('My Device'),
  icon: 'Device',
  component: stack(
    async () => (await import('./DeviceStackNavigator')).DeviceStackNavigator,
    title('My Device'),
  ),
  // The groups live in the navigator's module, so they are imported on demand; a static import
  // would defeat the lazy loading. They are flattened because preloadIn searches a single list of
  // routes.
  preloadFirstScreen: async () =>
    preloadIn((await import('./DeviceStackNavigator')).groups.flat(), 'PostRegistrationScreen'),
};
const myDevices: Tab = {
  name: 'MyDevicesStackNavigator',
  label: title('My Devices'),
  icon: 'MyDevices',
  component: stack(
    async () => (await import('./MyDevicesStackNavigator')).MyDevicesStackNavigator,
    title('My Devices'),
  ),
  preloadFirstScreen: async () =>
    preloadIn((await import('./MyDevicesStackNavigator')).groups.flat(), 'PostRegistrationScreen'),
};

const tools: Tab = {
  name: 'ToolsStackNavigator',
  label: title('Tools'),
  icon: 'Extras',
  component: stack(async () => (await import('./ToolsStackNavigator')).ToolsStackNavigator, toolsTitle),
  // The placeholder above takes toolsTitle, whereas the tab bar's label is the separate 'Tools'
  // title.
  preloadFirstScreen: () => preloadIn(ExtrasStack, 'ExtraScreen'),
};

const configured: Record<TabConfiguration, readonly Tab[]> = {
  'qb-like': [myDevice, tools],
  'home-like': [homeDashboard, myDevices, tools],
  'home-no-extras': [homeDashboard, myDevices],
  none: [],
};

/** The tabs, left to right, of a tenant and the user's carrier. */
export function tabsFor(configuration: TabConfiguration, tabBarType?: string): readonly Tab[] {
  const tabs = configured[configuration];
  // The comparison is by object identity. 'qb-like' with 'dashboard' becomes phoneDashboard,
  // myDevice, tools, and 'none' becomes phoneDashboard alone; the home sets already hold
  // homeDashboard and are returned unchanged.
  return tabBarType === 'dashboard' && !tabs.includes(homeDashboard) ? [phoneDashboard, ...tabs] : tabs;
}

/** A tab's stack, and its first screen. */
export const preloadTab = async ({ component, preloadFirstScreen }: Tab): Promise<void> =>
  void (await Promise.all([component.preload?.(), preloadFirstScreen()]));
