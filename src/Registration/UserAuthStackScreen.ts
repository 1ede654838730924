import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/** Sign-in and registration with a stack of their own, for users who come from a screen and return to it. */
export const UserAuthStackScreen: RouteGroup = [
  {
    name: 'UserAuthStackNavigator',
    component: lazyScreen(() => import('./account/UserAuthStackNavigator'), 'UserAuthStackNavigator'),
    options: { headerShown: false },
  },
];
