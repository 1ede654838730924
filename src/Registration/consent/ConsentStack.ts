/*
 * Declares the route of the user agreement, whose code is loaded only when the screen is needed.
 */
import { ConsentFlow } from '@/config/consentTypes';
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { noBackButton } from '@/ui/navigation/noBackButton';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/** The user agreement. */
export const ConsentStack: RouteGroup = [
  {
    name: 'ConsentScreen',
    component: lazyScreen(() => import('./ConsentScreen'), 'ConsentScreen'),
    // The in-place flow offers no back button. In the other flows the condition is false, and
    // spreading false adds no option.
    options: ({ route: { params } }) => ({
      title: localize('TITLE')('User Agreement'),
      ...(params.consentFlow === ConsentFlow.inplace && noBackButton),
    }),
  },
];
