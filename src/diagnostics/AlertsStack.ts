/*
 * Lists the routes for the phone's alerts and for setting up usage access, each with its component
 * and header options. The components go through lazyScreen, which gets an import function and the
 * name of the export to take from that module. That name must match the export, so renaming a
 * screen means changing its entry here too.
 */
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { noBackButton } from '@/ui/navigation/noBackButton';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/**
 * The titles are looked up when this module loads, so they are fixed from then on.
 */
const title = localize('TITLE');
/**
 * Shared by the five alert screens; the two for usage access have titles of their own.
 */
const options = { title: title('Device Health Alert') };

/** What the phone has found about itself. Each screen takes the data of its alert. */
export const AlertsStack: RouteGroup = [
  {
    name: 'AppBatteryConsumptionAlertScreen',
    component: lazyScreen(
      () => import('./appAlerts/AppBatteryConsumptionAlertScreen'),
      'AppBatteryConsumptionAlertScreen',
    ),
    options,
  },
  {
    name: 'AppDataUsageAlertScreen',
    component: lazyScreen(() => import('./appAlerts/AppDataUsageAlertScreen'), 'AppDataUsageAlertScreen'),
    options,
  },
  {
    name: 'BatteryHealthAlertScreen',
    component: lazyScreen(() => import('./battery/BatteryHealthAlertScreen'), 'BatteryHealthAlertScreen'),
    options,
  },
  {
    name: 'BatteryPerformanceAlertScreen',
    component: lazyScreen(
      () => import('./battery/BatteryPerformanceAlertScreen'),
      'BatteryPerformanceAlertScreen',
    ),
    options,
  },
  {
    name: 'LowStorageAlertScreen',
    component: lazyScreen(() => import('./storage/LowStorageAlertScreen'), 'LowStorageAlertScreen'),
    options,
  },
  {
    name: 'SetUpUsageAccessScreen',
    component: lazyScreen(() => import('./usageAccess/SetUpUsageAccessScreen'), 'SetUpUsageAccessScreen'),
    options: { title: title('Set Up App Usage Alerts') },
  },
  {
    name: 'SetupCompleteScreen',
    component: lazyScreen(() => import('./usageAccess/SetupCompleteScreen'), 'SetupCompleteScreen'),
    options: { title: title('Troubleshoot'), ...noBackButton },
  },
];
