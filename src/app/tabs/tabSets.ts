/*
 * Defines the bottom tabs and picks those that fit a tenant's configuration and the carrier's tab
 * bar type. Each tab pairs its route name, label and icon with a navigator that is imported
 * lazily, so describing a tab doesn't load its screens. The Tab objects are shared constants, and
 * tabsFor relies on their identity.
 */
import type { ComponentType } from 'react';
import type { RouteName } from '@/config/routes';
import type { TabConfiguration } from '@/config/tenantTypes';
import { localize } from '@/localization/localize';
import { lazyScreen, type Preloadable } from '@/ui/navigation/lazyScreen';
import type { TabIconName } from './TabIcon';

export interface Tab {
  name: RouteName;
  label: string;
  icon: TabIconName;
  component: ComponentType & Preloadable;
}

const title = localize('TITLE');

const phoneDashboard: Tab = {
  name: 'DashboardStackNavigator',
  label: title('Dashboard'),
  icon: 'Dashboard',
  component: lazyScreen(() => import('./DashboardStackNavigator'), 'QBDashboardStackNavigator'),
};
/**
 * Keeps the route name, label and icon of phoneDashboard, so both lead to the same route with
 * different content; a set must hold just one of them.
 */
const homeDashboard: Tab = {
  ...phoneDashboard,
  component: lazyScreen(() => import('./DashboardStackNavigator'), 'HomeDashboardStackNavigator'),
};
const myDevice: Tab = {
  name: 'DeviceStackNavigator',
  label: title('My Device'),
  icon: 'Device',
  component: lazyScreen(() => import('./DeviceStackNavigator'), 'DeviceStackNavigator'),
};
const myDevices: Tab = {
  name: 'MyDevicesStackNavigator',
  label: title('My Devices'),
  icon: 'MyDevices',
  component: lazyScreen(() => import('./MyDevicesStackNavigator'), 'MyDevicesStackNavigator'),
};
const tools: Tab = {
  name: 'ToolsStackNavigator',
  label: title('Tools'),
  icon: 'Extras',
  component: lazyScreen(() => import('./ToolsStackNavigator'), 'ToolsStackNavigator'),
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
  // For example, 'qb-like' with 'dashboard' gives dashboard, My Device, Tools, while 'home-like'
  // already holds homeDashboard and stays as it is.
  return tabBarType === 'dashboard' && !tabs.includes(homeDashboard) ? [phoneDashboard, ...tabs] : tabs;
}
