import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/** The enrolment of phones, tablets and watches, as a modal over the tabs. */
export const EnrolmentNavigatorScreen: RouteGroup = [
  {
    name: 'DiagnosticsViewModalStack',
    component: lazyScreen(
      () => import('./enrolment/QBHMDiagnosticsViewModalStack'),
      'QBHMDiagnosticsViewModalStack',
    ),
    options: { headerShown: false, presentation: 'modal', animation: 'slide_from_bottom' },
  },
];
