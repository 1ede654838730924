/*
 * Declares the antivirus routes, with their titles and screens that load on demand. The name is
 * what navigation goes by and need not match the component: `StoragePermissionView` shows
 * `AdditionalPermissionRequest`.
 */
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

const title = localize('TITLE');
/**
 * A function and not a promise, so importing the routes does not yet load the screens. All five
 * come from this one module.
 */
const screens = () => import('./antivirus/screens');
const settings = { title: title('Antivirus Settings') };

export const AntivirusStack: RouteGroup = [
  {
    name: 'ScanDevice',
    component: lazyScreen(screens, 'ScanDevice'),
    options: { title: title('Antivirus') },
  },
  {
    name: 'IssuesScreen',
    component: lazyScreen(screens, 'IssuesScreen'),
    options: { title: title('Issues') },
  },
  {
    name: 'IgnoredIssuesScreen',
    component: lazyScreen(screens, 'IgnoredIssuesScreen'),
    options: { title: title('Ignored Issues') },
  },
  { name: 'AdditionalPermission', component: lazyScreen(screens, 'AdditionalPermission'), options: settings },
  {
    name: 'StoragePermissionView',
    component: lazyScreen(screens, 'AdditionalPermissionRequest'),
    options: settings,
  },
];
