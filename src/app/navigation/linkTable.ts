import {
  alertsPath,
  antivirusMalwareIssuePath,
  antivirusPath,
  antivirusResultPath,
  backupGetStartedPath,
  backupHomePath,
  dashboardQB3ScreenPath,
  dashboardQBHomeScreenPath,
  extraScreenPath,
  extrasPath,
  featuresPath,
  homePath,
  myDeviceQB3ScreenPath,
  myDeviceQBHomeScreenPath,
  protectionReportPath,
  restorePath,
  restoreProgressPath,
  safeBrowsingPath,
  shareCommandPath,
  speedCheckPath,
  wifiSecurityNoticePath,
  wifiSecurityPath,
  wifiSecurityResultPath,
} from '@/config/linkPaths';
import type { RouteName } from '@/config/routes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { isAntivirusAvailable } from '@/platform/malwareSdk/available';
import { isAndroid, isIOS } from '@/platform/operatingSystem';
import { isWebShieldAvailable } from '@/platform/webShield/available';
import { isWifiSecurityAvailable } from '@/platform/wifiSecurity/available';
import { isNoticeType, wifiNoticeResult } from '@/security/noticeLinks';

interface LinkedScreen {
  tab: RouteName;
  screen: RouteName;
  /** The only parameters that the screen takes from a link: links are outside input. */
  parameters?: readonly string[];
  /** The parameter that takes the rest of the path after its folder, if that passes the test. */
  rest?: [parameter: string, accepts: (value: string) => boolean];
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
const device = (screen: RouteName, ...parameters: string[]): LinkedScreen => ({
  tab: deviceTab,
  screen,
  parameters,
});

/** The screen that each link of the app opens, by the link's path. */
const linkTable: Readonly<Record<string, LinkedScreen>> = {
  [extrasPath]: tools('ExtraScreen'),
  [backupGetStartedPath]: tools('GetStarted'),
  [wifiSecurityPath]: tools('WifiNetworkScanScreen'),
  [extraScreenPath]: tools('ExtraScreen', 'action'),
  [speedCheckPath]: tools('SpeedTestScreen'),
  [backupHomePath]: tools('BackupHome', 'action', 'extras'),
  [restoreProgressPath]: tools('RestoreInProgress'),
  [safeBrowsingPath]: tools('WebShieldScreen'),
  [`${extrasPath}safe_browsing/home`]: tools('WebShieldScreen'),
  [antivirusPath]: tools('ScanDevice'),
  [antivirusMalwareIssuePath]: tools('IssuesScreen'),
  [protectionReportPath]: tools('ProtectionReportScreen'),
  [dashboardQB3ScreenPath]: dashboard('DashboardScreen'),
  // The other screen shows what only a home's tenant has.
  [dashboardQBHomeScreenPath]: dashboard(
    whiteLabelConfiguration.tabs === 'qb-like' ? 'DashboardScreen' : 'Dashboard',
  ),
  // The tab's first screen shows the devices: another one over it would lead back to the same.
  [myDeviceQBHomeScreenPath]: {
    tab: 'MyDevicesStackNavigator',
    screen: 'PostRegistrationScreen',
    parameters: ['action'],
  },
  [myDeviceQB3ScreenPath]: {
    tab: 'DeviceStackNavigator',
    screen: 'PostRegistrationScreen',
    parameters: ['action'],
  },
  [featuresPath]: tools('ExtraScreen'),
  [homePath]: device('PostRegistrationScreen'),
  [shareCommandPath]: device('PostRegistrationScreen'),
  [`${alertsPath}usage_access_permission`]: device('SetUpUsageAccessScreen'),
  [`${alertsPath}app_battery_consumption`]: device(
    'AppBatteryConsumptionAlertScreen',
    'app_name',
    'app_package_name',
    'percent_drop_by_app',
  ),
  [`${alertsPath}app_data_usage`]: device(
    'AppDataUsageAlertScreen',
    'app_name',
    'app_package_name',
    'total_mobile_data_usage',
  ),
  [`${alertsPath}battery_health`]: device('BatteryHealthAlertScreen', 'health_state'),
  [`${alertsPath}battery_performance`]: device(
    'BatteryPerformanceAlertScreen',
    'charge_health',
    'sleeping_discharge_health',
    'awake_discharge_health',
    'level_drop_health',
    'voltage_health',
  ),
  [`${alertsPath}storage`]: device(
    'LowStorageAlertScreen',
    'storage_used',
    'storage_total',
    'cloud_storage_used',
    'cloud_storage_total',
  ),
};

/** The links of notices end in what their senders choose. What the table doesn't name opens these. */
const byFolder: readonly [string, LinkedScreen][] = [
  [`${extrasPath}backup/`, tools('BackupHome', 'action')],
  [restorePath, tools('BackupHome')],
  [wifiSecurityNoticePath, tools('WifiNetworkScanScreen')],
  [antivirusResultPath, { ...tools('ScanDevice'), rest: ['completedResult', isNoticeType] }],
  [
    wifiSecurityResultPath,
    { ...tools('WifiNetworkScanScreen'), rest: ['SecurityScanResult', wifiNoticeResult.isExpected] },
  ],
  [alertsPath, device('PostRegistrationScreen')],
];

const hasAntivirus = () => isAndroid && isAntivirusAvailable();

/** Where the phone lacks a tool, its links open the tools screen. */
const isOnThisPhone: Partial<Record<RouteName, () => boolean>> = {
  ScanDevice: hasAntivirus,
  IssuesScreen: hasAntivirus,
  WebShieldScreen: () => isIOS && isWebShieldAvailable(),
  WifiNetworkScanScreen: isWifiSecurityAvailable,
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
  const bare = withoutEndSlash(name.replace(/^\/+/, ''));
  const [folder = '', inFolder] = byFolder.find(([start]) => `${bare}/`.startsWith(start)) ?? [];
  const linked = byPath.get(bare) ?? inFolder;
  if (!linked) return undefined;
  if (isOnThisPhone[linked.screen]?.() === false) return resolvePath(extrasPath);
  // In the order of the link: the battery's symptoms are shown in that of their alert.
  const params = Object.fromEntries(
    [...new URLSearchParams(query)].filter(([key]) => linked.parameters?.includes(key)),
  );
  const rest = bare.slice(folder.length);
  if (linked.rest?.[1](rest)) params[linked.rest[0]] = rest;
  return { tab: linked.tab, screen: linked.screen, params };
}

/** An alert is nothing without its data, and a reload under a campaign's link would count as a tap on it. */
const isAddress = (path: string) =>
  !path.endsWith('/') && !path.startsWith(homePath) && !path.startsWith('features/');

/** The address under which a browser shows a screen. */
export function pathOf(screen: string): string | undefined {
  return Object.entries(linkTable).find(([path, linked]) => linked.screen === screen && isAddress(path))?.[0];
}
