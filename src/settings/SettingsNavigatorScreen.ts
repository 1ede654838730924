import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/** The settings over the tabs, where the header's button opens them. */
export const SettingsNavigatorScreen: RouteGroup = [
  {
    name: 'SettingsStackNavigator',
    component: lazyScreen(() => import('./list/SettingsStackNavigator'), 'SettingsStackNavigator'),
    options: { headerShown: false },
  },
];
