import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/** The search over the tabs. It fades in, so that its bar seems to grow out of the one that was tapped. */
export const ContentSearchNavigatorScreen: RouteGroup = [
  {
    name: 'ContentSearchStackNavigator',
    component: lazyScreen(
      () => import('./search/ContentSearchStackNavigator'),
      'ContentSearchStackNavigator',
    ),
    options: { headerShown: false, animation: 'fade' },
  },
];
