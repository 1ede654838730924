import { linkPaths } from '@/config/linkPaths';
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
  [linkPaths.extras]: tools('ExtraScreen'),
  [linkPaths.backupGetStarted]: tools('GetStarted'),
  [linkPaths.wifiSecurity]: tools('WifiNetworkScanScreen'),
  [linkPaths.extraScreen]: tools('ExtraScreen', 'action'),
  [linkPaths.speedCheck]: tools('SpeedTestScreen'),
  [linkPaths.backupHome]: tools('BackupHome', 'action', 'extras'),
  [linkPaths.restoreProgress]: tools('RestoreInProgress'),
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
  [linkPaths.features]: tools('ExtraScreen'),
  [linkPaths.home]: device('PostRegistrationScreen'),
  [linkPaths.shareCommand]: device('PostRegistrationScreen'),
  [`${linkPaths.alerts}usage_access_permission`]: device('SetUpUsageAccessScreen'),
  [`${linkPaths.alerts}app_battery_consumption`]: device(
    'AppBatteryConsumptionAlertScreen',
    'app_name',
    'app_package_name',
    'percent_drop_by_app',
  ),
  [`${linkPaths.alerts}app_data_usage`]: device(
    'AppDataUsageAlertScreen',
    'app_name',
    'app_package_name',
    'total_mobile_data_usage',
  ),
  [`${linkPaths.alerts}battery_health`]: device('BatteryHealthAlertScreen', 'health_state'),
  [`${linkPaths.alerts}battery_performance`]: device(
    'BatteryPerformanceAlertScreen',
    'charge_health',
    'sleeping_discharge_health',
    'awake_discharge_health',
    'level_drop_health',
    'voltage_health',
  ),
  [`${linkPaths.alerts}storage`]: device(
    'LowStorageAlertScreen',
    'storage_used',
    'storage_total',
    'cloud_storage_used',
    'cloud_storage_total',
  ),
};

/** The links of notices end in what their senders choose. What the table doesn't name opens these. */
const byFolder: readonly [string, LinkedScreen][] = [
  [`${linkPaths.extras}backup/`, tools('BackupHome', 'action')],
  [linkPaths.restore, tools('BackupHome')],
  [linkPaths.wifiSecurityNotice, tools('WifiNetworkScanScreen')],
  [linkPaths.antivirusResult, { ...tools('ScanDevice'), rest: ['completedResult', isNoticeType] }],
  [
    linkPaths.wifiSecurityResult,
    { ...tools('WifiNetworkScanScreen'), rest: ['SecurityScanResult', wifiNoticeResult.isExpected] },
  ],
  [linkPaths.alerts, device('PostRegistrationScreen')],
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
  if (isOnThisPhone[linked.screen]?.() === false) return resolvePath(linkPaths.extras);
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
  !path.endsWith('/') && !path.startsWith(linkPaths.home) && !path.startsWith('features/');

/** The address under which a browser shows a screen. */
export function pathOf(screen: string): string | undefined {
  return Object.entries(linkTable).find(([path, linked]) => linked.screen === screen && isAddress(path))?.[0];
}
