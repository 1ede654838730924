import { localize } from '@/localization/localize';
import { noHeader } from '@/ui/header/noHeader';
import { noTitle } from '@/ui/header/noTitle';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { pdfViewerRoute } from '@/ui/pdf/pdfViewerRoute';

function pageOptions({ route }: { route: { params: { headerTitle?: string } } }) {
  const title = route.params.headerTitle ?? localize('TITLE')('Content');
  return title ? { title } : noTitle;
}

/** An outside page, for a route of any name. */
export const contentWebViewRoute = {
  component: lazyScreen(() => import('./pages/ContentWebViewScreen'), 'ContentWebViewScreen'),
  options: pageOptions,
};

/** One of our troubleshooting guides. Each stack has a name of its own for it. */
export const troubleshootingPageRoute = {
  component: lazyScreen(
    () => import('./pages/KorvelTroubleshootingContentItemScreen'),
    'KorvelTroubleshootingContentItemScreen',
  ),
  options: noTitle,
};

/** The viewers and forms that the tabs and the search both have. */
export const ViewerRoutes: RouteGroup = [
  {
    name: 'FeedbackViewScreen',
    component: lazyScreen(() => import('./forms/FeedbackViewScreen'), 'FeedbackViewScreen'),
    options: noHeader,
  },
  {
    name: 'ContentRequestViewScreen',
    component: lazyScreen(() => import('./forms/ContentRequestViewScreen'), 'ContentRequestViewScreen'),
    options: noHeader,
  },
  { name: 'ContentWebViewScreen', ...contentWebViewRoute },
  {
    name: 'KorvelHowToWebViewScreen',
    component: lazyScreen(() => import('./pages/KorvelHowToWebViewScreen'), 'KorvelHowToWebViewScreen'),
    options: pageOptions,
  },
  { name: 'ContentPdfViewerScreen', ...pdfViewerRoute },
];
