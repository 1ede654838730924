/*
 * Registers one route that imports its screen through lazyScreen and drops the title when the
 * route's params set hideLabel.
 */
import { noTitle } from '../header/noTitle';
import { lazyScreen } from '../navigation/lazyScreen';
import type { RouteGroup } from '../navigation/routeGroup';

export const WebviewStack: RouteGroup = [
  {
    name: 'WebViewScreen',
    component: lazyScreen(() => import('./WebViewScreen'), 'WebViewScreen'),
    options: ({ route: { params } }) => (params.hideLabel ? noTitle : {}),
  },
];
