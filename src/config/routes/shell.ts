import type { Nested } from './nested';

/** The tabs, and what every tab can open. */
export interface ShellRoutes {
  DefaultTabNavigator: Nested;
  DashboardStackNavigator: Nested;
  DeviceStackNavigator: Nested;
  MyDevicesStackNavigator: Nested;
  ToolsStackNavigator: Nested;
  PostRegistrationScreen: undefined;
  WebViewScreen: WebViewScreenParams;
}

export interface WebViewScreenParams {
  uri: string;
  /** Empties the header's title. */
  hideLabel?: boolean;
}
