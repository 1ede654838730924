/*
 * Maps each notification action to a function that navigates. Building the map opens nothing; that
 * happens when an entry is called. The context asks only for trackEvent and navigate, so a caller
 * can pass small substitutes.
 */
import type { AnalyticsWrapper } from '@/services/analytics/analytics';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { AddYourConnectedDevicesTapped } from '../dashboard/homeDashboardEvents';
import type { NotificationAction } from './homeNotifications';

export interface ActionContext {
  analytics: Pick<AnalyticsWrapper, 'trackEvent'>;
  navigation: Pick<AppNavigation, 'navigate'>;
}

/** Where notifications lead inside the app. */
export function createActionMap({
  analytics,
  navigation,
}: ActionContext): Record<NotificationAction, () => void> {
  // The tab's first screen stays below the opened one.
  const openDevices = (screen: 'WifiScanPromptScreen' | 'ManualAddScreen') =>
    navigation.navigate('MyDevicesStackNavigator', { screen, initial: false });
  // The Record type demands an entry for every NotificationAction, so a new action won't compile
  // until it has a target here.
  return {
    // The one entry that reports its tap itself.
    wifi_scan: () => {
      analytics.trackEvent(AddYourConnectedDevicesTapped());
      openDevices('WifiScanPromptScreen');
    },
    add_device: () => openDevices('ManualAddScreen'),
    register: () =>
      navigation.navigate('DiagnosticsViewModalStack', { screen: 'DeviceDiagnosticsModalScreen' }),
    repair_options: () => navigation.navigate('RepairOptionsScreen'),
  };
}
