import { localize } from '../localization/localize';
import { lazyScreen } from '../ui/navigation/lazyScreen';
import type { RouteGroup } from '../ui/navigation/routeGroup';

const title = localize('TITLE');

export const HomeClaimStack: RouteGroup = [
  {
    name: 'HomeClaimDetailScreen',
    component: lazyScreen(() => import('./HomeClaimDetailScreen'), 'HomeClaimDetailScreen'),
    options: { title: title('Claim Status') },
  },
];
