/*
 * Lists the screens for consent to electronic documents as routes for a navigator. They share one
 * module, which is imported on demand, and the name given to lazyScreen picks the screen from it.
 */
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/**
 * Shared by the routes, so it mustn't be changed in place. EconsentAuthorisation spreads it into a
 * copy to override headerRight for itself alone.
 */
const options = { title: 'Electronic Consent' };

/** The choice between documents on the phone and documents by mail. */
export const ElectronicConsentStack: RouteGroup = [
  {
    name: 'ElectronicConsentScreen',
    component: lazyScreen(() => import('./paperless/electronicConsentScreens'), 'ElectronicConsentScreen'),
    options,
  },
  {
    name: 'ElectronicConsentOptInScreen',
    component: lazyScreen(
      () => import('./paperless/electronicConsentScreens'),
      'ElectronicConsentOptInScreen',
    ),
    options,
  },
  {
    name: 'EconsentAuthorisation',
    component: lazyScreen(() => import('./paperless/electronicConsentScreens'), 'EconsentAuthorisation'),
    options: { ...options, headerRight: undefined },
  },
];
