import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/** Live help over the tabs, where the support button opens it. */
export const TechSupportNavigatorScreen: RouteGroup = [
  {
    name: 'TechSupportStackNavigator',
    component: lazyScreen(() => import('./screens/TechSupportStackNavigator'), 'TechSupportStackNavigator'),
    options: { headerShown: false, animation: 'fade' },
  },
];
