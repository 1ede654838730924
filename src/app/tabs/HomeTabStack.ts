import { HomeClaimStack } from '@/HomeTab/HomeClaimStack';
import { HomePolicyStack } from '@/QBHPlusMobile/HomePolicyStack';
import { QBHPlusMobileStack } from '@/QBHPlusMobile/QBHPlusMobileStack';
import type { RouteGroup } from '@/ui/navigation/routeGroup';

/** The home dashboard, with the claims and the plan behind it. */
export const HomeTabStack: RouteGroup = [...HomeClaimStack, ...HomePolicyStack, ...QBHPlusMobileStack];
