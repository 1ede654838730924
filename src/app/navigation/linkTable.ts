import { linkPaths } from '@/config/linkPaths';
import type { RouteName } from '@/config/routes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';

interface LinkedScreen {
  tab: RouteName;
  screen: RouteName;
  /** The only parameters that the screen takes from a link: links are outside input. */
  parameters?: readonly string[];
}

const tools = (screen: RouteName, ...parameters: string[]): LinkedScreen => ({
  tab: 'ToolsStackNavigator',
  screen,
  parameters,
});
const dashboard = (screen: RouteName): LinkedScreen => ({
  tab: 'DashboardStackNavigator',
  screen,
  parameters: ['action'],
});

/** A phone's tenant has a tab for that phone, a home's one for all devices. */
const deviceTab =
  whiteLabelConfiguration.tabs === 'qb-like' ? 'DeviceStackNavigator' : 'MyDevicesStackNavigator';
const alert = (screen: RouteName, ...parameters: string[]): LinkedScreen => ({
  tab: deviceTab,
  screen,
  parameters,
});

/** The screen that each link of the app opens, by the link's path. */
export const linkTable: Readonly<Record<string, LinkedScreen>> = {
  [linkPaths.extras]: tools('ExtraScreen'),
  [linkPaths.backupGetStarted]: tools('GetStarted'),
  [linkPaths.wifiSecurity]: tools('WifiNetworkScanScreen'),
  [linkPaths.extraScreen]: tools('ExtraScreen', 'action'),
  [linkPaths.speedCheck]: tools('SpeedTestScreen'),
  [linkPaths.backupHome]: tools('BackupHome', 'action'),
  [linkPaths.safeBrowsing]: tools('WebShieldScreen'),
  [`${linkPaths.extras}safe_browsing/home`]: tools('WebShieldScreen'),
  [linkPaths.antivirus]: tools('ScanDevice'),
  [linkPaths.antivirusMalwareIssue]: tools('IssuesScreen'),
  [linkPaths.protectionReport]: tools('ProtectionReportScreen'),
  [linkPaths.dashboardQB3Screen]: dashboard('DashboardScreen'),
  [linkPaths.dashboardQBHomeScreen]: dashboard('Dashboard'),
  [linkPaths.myDeviceQBHomeScreen]: {
    tab: 'MyDevicesStackNavigator',
    screen: 'MyDevicesScreen',
    parameters: ['action'],
  },
  [linkPaths.myDeviceQB3Screen]: {
    tab: 'DeviceStackNavigator',
    screen: 'CurrentDeviceScreen',
    parameters: ['action'],
  },
  [`${linkPaths.alerts}app_battery_consumption`]: alert(
    'AppBatteryConsumptionAlertScreen',
    'app_name',
    'app_package_name',
    'percent_drop_by_app',
  ),
  [`${linkPaths.alerts}app_data_usage`]: alert(
    'AppDataUsageAlertScreen',
    'app_name',
    'app_package_name',
    'total_mobile_data_usage',
  ),
  [`${linkPaths.alerts}battery_health`]: alert('BatteryHealthAlertScreen', 'health_state'),
  [`${linkPaths.alerts}battery_performance`]: alert(
    'BatteryPerformanceAlertScreen',
    'charge_health',
    'sleeping_discharge_health',
    'awake_discharge_health',
    'level_drop_health',
    'voltage_health',
  ),
  [`${linkPaths.alerts}storage`]: alert(
    'LowStorageAlertScreen',
    'storage_used',
    'storage_total',
    'cloud_storage_used',
    'cloud_storage_total',
  ),
};

const withoutEndSlash = (path: string) => path.replace(/\/+$/, '');
const byPath = new Map(Object.entries(linkTable).map(([path, screen]) => [withoutEndSlash(path), screen]));

export interface LinkTarget {
  tab: RouteName;
  screen: RouteName;
  params?: Record<string, string>;
}

/** What a path of the app opens, with the parameters that its screen takes from links. */
export function resolvePath(path: string): LinkTarget | undefined {
  const [name = '', query = ''] = path.split('#')[0]?.split('?') ?? [];
  const linked = byPath.get(withoutEndSlash(name.replace(/^\/+/, '')));
  if (!linked) return undefined;
  const given = new URLSearchParams(query);
  const params = Object.fromEntries(
    (linked.parameters ?? []).flatMap((key) => {
      const value = given.get(key);
      return value === null ? [] : [[key, value]];
    }),
  );
  return { tab: linked.tab, screen: linked.screen, params };
}

/** An alert is nothing without its data, and a reload under a campaign's link would count as a tap on it. */
const isAddress = (path: string) =>
  !path.endsWith('/') && !path.startsWith(linkPaths.alerts) && !path.startsWith('features/');

/** The address under which a browser shows a screen. */
export function pathOf(screen: string): string | undefined {
  return Object.entries(linkTable).find(([path, linked]) => linked.screen === screen && isAddress(path))?.[0];
}
