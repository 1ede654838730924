/*
 * Declares the single route of the web shield, whose screen is imported only when the loader
 * function is called.
 */
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

export const WebShieldStack: RouteGroup = [
  {
    name: 'WebShieldScreen',
    component: lazyScreen(() => import('./webShield/WebShieldScreen'), 'WebShieldScreen'),
    options: { title: localize('TITLE')('Safe Browsing'), headerBackTitle: localize('BUTTON')('Back') },
  },
];
