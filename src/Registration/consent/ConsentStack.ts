import { localize } from '../../localization/localize';
import { ConsentFlow } from '../../services/consent/consentTypes';
import { lazyScreen } from '../../ui/navigation/lazyScreen';
import type { RouteGroup } from '../../ui/navigation/routeGroup';
import { noBackButton } from '../forms/noBackButton';

/** The user agreement. */
export const ConsentStack: RouteGroup = [
  {
    name: 'ConsentScreen',
    component: lazyScreen(() => import('./ConsentScreen'), 'ConsentScreen'),
    options: ({ route: { params } }) => ({
      title: localize('TITLE')('User Agreement'),
      ...(params.consentFlow === ConsentFlow.inplace && noBackButton),
    }),
  },
];
