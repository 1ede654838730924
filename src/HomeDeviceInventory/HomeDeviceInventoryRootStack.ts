/*
 * Lists the screens of the device inventory as a route table. The entries pair a route name with a
 * screen that is imported through a function, so its module isn't pulled in when the table is
 * built. Web view, PDF and troubleshooting entries spread a shared route under a name of their
 * own.
 */
import { contentWebViewRoute, troubleshootingPageRoute } from '@/content/viewerRoutes';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { pdfViewerRoute } from '@/ui/pdf/pdfViewerRoute';

const receiptOptions = { title: 'Purchase Receipt', headerShown: true };

/**
 * Callers navigate by these strings, as the category list does with `CategoryDevices`, so a
 * renamed route must be renamed there too.
 */
export const HomeDeviceInventoryRootStack: RouteGroup = [
  {
    name: 'DeviceDetailsScreen',
    component: lazyScreen(() => import('./details/DeviceDetailsScreen'), 'DeviceDetailsScreen'),
    options: { title: 'Device Detail', headerShown: true },
  },
  {
    name: 'CategoryDevices',
    component: lazyScreen(() => import('./categories/CategoryDevicesScreen'), 'CategoryDevicesScreen'),
    // A missing title, or no params at all, falls back to the fixed text.
    options: ({ route }) => ({ title: route.params?.headerTitle ?? 'Category Devices' }),
  },
  {
    name: 'GuidesScreen',
    component: lazyScreen(() => import('./guides/GuidesScreen'), 'GuidesScreen'),
    // Here the params are required: opening this route without them throws while its options are
    // worked out.
    options: ({ route }) => ({ title: route.params.headerTitle }),
  },
  { name: 'InventoryWebViewScreen', ...contentWebViewRoute },
  {
    name: 'PurchaseReceiptScreen',
    component: lazyScreen(() => import('./receipts/PurchaseReceiptScreen'), 'PurchaseReceiptScreen'),
    options: receiptOptions,
  },
  {
    name: 'PurchaseReceiptFullScreenPreview',
    component: lazyScreen(
      () => import('./receipts/PurchaseReceiptFullScreenPreview'),
      'PurchaseReceiptFullScreenPreview',
    ),
    options: receiptOptions,
  },
  { name: 'PdfViewerScreen', ...pdfViewerRoute },
  {
    name: 'PendingDiagonisticsScreen',
    component: lazyScreen(() => import('./pending/PendingDiagonisticsScreen'), 'PendingDiagonisticsScreen'),
    options: { title: 'Device Details' },
  },
  { name: 'HomeDeviceInventoryKorvelTroubleshootingContentItemScreen', ...troubleshootingPageRoute },
];
