/*
 * Describes the routes of the service choice as plain data, which a navigator turns into screens.
 * Each screen is given as a dynamic import with the name of its export, so its module is not
 * imported at the top here. Options are fixed objects except where they depend on the route's
 * parameters.
 */
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { noBackButton } from '@/ui/navigation/noBackButton';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

const title = localize('TITLE');
/** Their pictures are dark, also where the tenant's header is pale. */
const withPicture = { headerShown: false, statusBarStyle: 'light' } as const;

/**
 * Both landing routes share this one component, and the route name tells the first run from a
 * later visit.
 */
const Landing = lazyScreen(
  () => import('./landing/DynamicBundleLandingScreen'),
  'DynamicBundleLandingScreen',
);

/** The choice of services: at the first run, and later from the tabs. */
export const DynamicBundleStack: RouteGroup = [
  { name: 'DynamicBundleLandingScreen', component: Landing, options: withPicture },
  { name: 'ExtrasDynamicBundlingLandingScreen', component: Landing, options: withPicture },
  {
    name: 'BundleSelectionScreen',
    component: lazyScreen(() => import('./bundleSelection/BundleSelectionScreen'), 'BundleSelectionScreen'),
    // With `shouldGoBack`, as the tools send it, the user can return by button or swipe. Without
    // it both ways are taken away together; leaving one of them would still let the user step back
    // out of the choice. `headerShown` is set because the navigator of the first run hides
    // headers.
    options: ({ route }) => ({
      title: title('Services'),
      headerShown: true,
      ...(route.params?.shouldGoBack ? { gestureEnabled: true } : { gestureEnabled: false, ...noBackButton }),
    }),
  },
  {
    name: 'BundleDetailsScreen',
    component: lazyScreen(() => import('./bundleDetails/BundleDetailsScreen'), 'BundleDetailsScreen'),
    options: withPicture,
  },
  {
    name: 'ServiceDetailsScreen',
    component: lazyScreen(() => import('./serviceDetails/ServiceDetailsScreen'), 'ServiceDetailsScreen'),
    options: withPicture,
  },
  {
    name: 'ServiceSelectionScreen',
    component: lazyScreen(
      () => import('./serviceSelection/ServiceSelectionScreen'),
      'ServiceSelectionScreen',
    ),
    options: { title: title('Services Selection') },
  },
];
