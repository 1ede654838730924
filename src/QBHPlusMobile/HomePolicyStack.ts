/*
 * Declares the two benefit routes, each with a translated title and a component that sits behind a
 * dynamic import.
 */
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/**
 * Both titles are worked out when this module loads, not when a screen opens.
 */
const title = localize('TITLE');

/** What the home plan gives, and what it covers. */
export const HomePolicyStack: RouteGroup = [
  {
    name: 'MyBenefitsScreen',
    component: lazyScreen(() => import('./benefits/MyBenefitsScreen'), 'MyBenefitsScreen'),
    options: { title: title('My Benefits') },
  },
  {
    name: 'ProtectionDetailsScreen',
    component: lazyScreen(() => import('./benefits/ProtectionDetailsScreen'), 'ProtectionDetailsScreen'),
    options: { title: title('Hassle-Free Protection') },
  },
];
