/*
 * Lists the screens around the protection plan as two route groups, one of which is contained in
 * the other. Each screen's code is imported on demand, and the name beside the import has to match
 * what that file exports. The documents group stands first because the plan's group spreads it
 * while the module loads.
 */
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/**
 * Runs while the lists below are built, so it has to be declared above them.
 */
const title = localize('TITLE');

/** The settings lead here too, from the instructions for cancelling the plan. */
export const CoverageDocumentsStack: RouteGroup = [
  {
    name: 'CoverageDocumentsScreen',
    component: lazyScreen(() => import('./documents/CoverageDocumentsScreen'), 'CoverageDocumentsScreen'),
    options: { title: title('Coverage Documents') },
  },
];

/** The plan of the phone product. */
export const ProtectionStack: RouteGroup = [
  {
    name: 'ProtectionScreen',
    component: lazyScreen(() => import('./plan/ProtectionScreen'), 'ProtectionScreen'),
    options: { title: title('Protection') },
  },
  {
    name: 'FeeDetailsScreen',
    component: lazyScreen(() => import('./deductibles/FeeDetailsScreen'), 'FeeDetailsScreen'),
    options: { title: title('Protection Details') },
  },
  ...CoverageDocumentsStack,
  {
    name: 'NotEnrolledProtectionScreen',
    component: lazyScreen(
      () => import('./notEnrolled/NotEnrolledProtectionScreen'),
      'NotEnrolledProtectionScreen',
    ),
    options: { title: title('Protection') },
  },
];
