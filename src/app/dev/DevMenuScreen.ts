import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/** The developer screens. No control and no link leads there: a developer navigates to the route's name. */
export const DevMenuScreen: RouteGroup = [
  {
    name: 'DevNavigator',
    component: lazyScreen(() => import('./DevNavigator'), 'DevNavigator'),
    options: { headerShown: false },
  },
];
