/*
 * Lists the dashboard's two routes with their titles; each import sits in a function, so listing a
 * route doesn't yet load its screen.
 */
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

const title = localize('TITLE');

export const DashboardStack: RouteGroup = [
  {
    name: 'DashboardScreen',
    component: lazyScreen(() => import('./stack/DashboardScreen'), 'DashboardScreen'),
    options: { title: title('Dashboard') },
  },
  {
    name: 'QuillorScreen',
    component: lazyScreen(() => import('./quillor/QuillorScreen'), 'QuillorScreen'),
    options: { title: title('Korvel Quillor') },
  },
];
