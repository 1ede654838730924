import { lazyScreen } from '../navigation/lazyScreen';

/** The PDF viewer, for a route of any name. */
export const pdfViewerRoute = {
  component: lazyScreen(() => import('./PdfViewerScreen'), 'PdfViewerScreen'),
  options: ({ route }: { route: { params: { headerTitle?: string } } }) => ({
    title: route.params.headerTitle ?? 'PDF',
  }),
};
