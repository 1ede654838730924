/*
 * Types the parameters of the settings and account routes: `undefined` alone means none, and
 * `isTabBarShown` is optional for `Settings` but required by the other routes that name it.
 */
import type { Nested } from './nested';

/** Settings and the account. */
export interface SettingsRoutes {
  SettingsStackNavigator: Nested;
  Settings: { isTabBarShown?: boolean; action?: string } | undefined;
  DeleteAccountScreen: undefined;
  CancelPlanScreen: undefined;
  OpenSourceAttributionScreen: { isTabBarShown: boolean };
  DirectoryScannerScreen: undefined;
  AccountSettings: { isTabBarShown: boolean };
  SendDiagnosticsScreen: { isTabBarShown: boolean };
  AccountVerification: undefined;
}
