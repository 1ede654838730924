import { localize } from '@/localization/localize';
import { backButton } from '@/ui/navigation/backButton';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { notYetBuilt } from '@/ui/navigation/notYetBuilt';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { WebviewStack } from '@/ui/web/WebviewStack';

const title = localize('TITLE');

/** Sign-in and registration with a stack of their own, for users who come from a screen and return to it. */
export const UserAuthStackScreen: RouteGroup = [
  {
    name: 'UserAuthStackNavigator',
    component: lazyScreen(() => import('./UserAuthStackNavigator'), 'UserAuthStackNavigator'),
    options: { headerShown: false },
  },
];

/** The settings, and every screen that they lead to. */
export const SettingsStack: RouteGroup = [
  {
    name: 'Settings',
    component: lazyScreen(() => import('./Settings'), 'Settings'),
    options: {
      title: title('Settings'),
      headerBackTitle: localize('BUTTON')('Back'),
      headerRight: undefined,
      ...backButton,
    },
  },
  {
    name: 'AccountSettings',
    component: lazyScreen(() => import('./account/AccountSettings'), 'AccountSettings'),
    options: { title: title('Account'), ...backButton },
  },
  ...notYetBuilt('SettingsStack'),
  ...UserAuthStackScreen,
  ...WebviewStack,
];
