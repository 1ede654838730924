/*
 * Lists a portal route and a PDF route, both loaded through dynamic imports and without options of
 * their own.
 */
import { lazyScreen } from '../ui/navigation/lazyScreen';
import type { RouteGroup } from '../ui/navigation/routeGroup';

export const QBHPortalStack: RouteGroup = [
  {
    name: 'QBHPortal',
    component: lazyScreen(() => import('./QBHPortalWebViewScreen'), 'QBHPortalWebViewScreen'),
  },
  { name: 'PDFViewer', component: lazyScreen(() => import('./PDFViewer'), 'PDFViewer') },
];
