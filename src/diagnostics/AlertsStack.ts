import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

const options = { title: localize('TITLE')('Device Health Alert') };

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
];
