import { linkPaths } from '../../config/linkPaths';
import type { RouteName } from '../../config/routes';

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

export function pathOf(screen: string): string | undefined {
  return Object.entries(linkTable).find(
    ([path, linked]) => linked.screen === screen && !path.endsWith('/'),
  )?.[0];
}
