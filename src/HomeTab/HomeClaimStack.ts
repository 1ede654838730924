/*
 * Registers the claim detail route. Its component comes from the claimStatus folder through a
 * dynamic import, with the export's name passed beside it.
 */
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

const title = localize('TITLE');

export const HomeClaimStack: RouteGroup = [
  {
    name: 'HomeClaimDetailScreen',
    component: lazyScreen(() => import('./claimStatus/HomeClaimDetailScreen'), 'HomeClaimDetailScreen'),
    options: { title: title('Claim Status') },
  },
];
