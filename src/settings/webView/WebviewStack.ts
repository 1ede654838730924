/*
 * Registers the web view's route, which loads its screen lazily and shows no title when the
 * `hideLabel` parameter is set.
 */
import { noTitle } from '../../ui/header/noTitle';
import { lazyScreen } from '../../ui/navigation/lazyScreen';
import type { RouteGroup } from '../../ui/navigation/routeGroup';

export const WebviewStack: RouteGroup = [
  {
    name: 'WebViewScreen',
    component: lazyScreen(() => import('./WebViewScreen'), 'WebViewScreen'),
    options: ({ route: { params } }) => (params.hideLabel ? noTitle : {}),
  },
];
