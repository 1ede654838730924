/*
 * Puts the dashboard route ahead of the repair option routes, which are spread in so that the
 * group stays one flat list.
 */
import { localize } from '@/localization/localize';
import { RepairOptionsStack } from '@/TradeInAndDiagnostic/ScreenTestStack';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

export const QBHPlusMobileStack: RouteGroup = [
  {
    name: 'Dashboard',
    component: lazyScreen(() => import('./dashboard/Dashboard'), 'Dashboard'),
    options: { title: localize('TITLE')('Dashboard') },
  },
  ...RepairOptionsStack,
];
