/*
 * Declares the routes of the self-help content as data for a navigator: five lists, a topic list,
 * the shared viewer routes and a troubleshooting page. Each screen written out here goes to
 * lazyScreen as an import function with the name of an export, so that name must match what the
 * module exports. The five lists have fixed titles, whereas the topic list works out its own.
 */
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { KorvelHowToContentItemSubCategoryText } from './categories/subCategoryLabels';
import { listTitles } from './lists/listTitles';
import { troubleshootingPageRoute, ViewerRoutes } from './viewerRoutes';

/** The self-help content of a device. */
export const TechSupportStack: RouteGroup = [
  {
    name: 'LifestyleContentItemsScreen',
    component: lazyScreen(() => import('./lists/LifestyleContentItemsScreen'), 'LifestyleContentItemsScreen'),
    options: { title: listTitles.LIFESTYLE },
  },
  {
    name: 'ManualContentItemsScreen',
    component: lazyScreen(() => import('./lists/ManualContentItemsScreen'), 'ManualContentItemsScreen'),
    options: { title: listTitles.MANUALS },
  },
  {
    name: 'VideoContentItemsScreen',
    component: lazyScreen(() => import('./lists/VideoContentItemsScreen'), 'VideoContentItemsScreen'),
    options: { title: listTitles.VIDEOS },
  },
  {
    name: 'HowToContentItemsScreen',
    component: lazyScreen(() => import('./lists/HowToContentItemsScreen'), 'HowToContentItemsScreen'),
    options: { title: listTitles.HOWTO },
  },
  {
    name: 'TroubleshootingContentItemsScreen',
    component: lazyScreen(
      () => import('./lists/TroubleshootingContentItemsScreen'),
      'TroubleshootingContentItemsScreen',
    ),
    options: { title: listTitles.TROUBLESHOOTING },
  },
  {
    name: 'KorvelHowToSubCategoryItemsListScreen',
    component: lazyScreen(
      () => import('./topic/KorvelHowToSubCategoryItemsListScreen'),
      'KorvelHowToSubCategoryItemsListScreen',
    ),
    // The title depends on the topic passed when navigating, so options is a function here.
    // Missing params or a topic without a label go to the fallback instead of leaving the title
    // undefined.
    options: ({ route }) => ({
      title: KorvelHowToContentItemSubCategoryText[route.params?.subcategory] ?? '',
    }),
  },
  ...ViewerRoutes,
  { name: 'KorvelTroubleshootingContentItemScreen', ...troubleshootingPageRoute },
];
