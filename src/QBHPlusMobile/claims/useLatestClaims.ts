import { useCallback, useState } from 'react';
import type { HomeClaim } from '@/config/routes/plan';
import { useFeatures } from '@/services/features/features';
import { useHold } from '@/ui/loading/Together';
import { useFrontEffect } from '@/ui/navigation/useFrontEffect';
import {
  getCachedClaimInfo,
  refreshClaimInfo,
  refreshClaimsLastUpdatedAt,
  shouldRefreshClaims,
} from './claimInfo';

const none: HomeClaim[] = [];

/**
 * The claims of the home product: first those of the last answer, then newer ones if there are any. The user may have
 * filed one just now, in the portal.
 */
export function useLatestClaims(): HomeClaim[] {
  const hasHome = useFeatures().homeFeature !== null;
  const [claims, setClaims] = useState<HomeClaim[]>();
  useHold(hasHome && claims === undefined);
  const refresh = useCallback(() => {
    if (!hasHome) return;
    let isCurrent = true;
    const show = (latest: HomeClaim[]) => isCurrent && setClaims(latest);
    // The claims that show stay when newer ones can't be had.
    refreshClaimsIfNeeded(show).catch(() => isCurrent && setClaims((shown) => shown ?? none));
    return () => {
      isCurrent = false;
    };
  }, [hasHome]);
  useFrontEffect(refresh);
  return (hasHome && claims) || none;
}

async function refreshClaimsIfNeeded(show: (claims: HomeClaim[]) => void): Promise<void> {
  const cached = await getCachedClaimInfo();
  if (cached.isKnown) show(cached.claims);
  const needsRefresh = shouldRefreshClaims(await refreshClaimsLastUpdatedAt(), cached.claimsLastUpdatedAt);
  show(needsRefresh ? (await refreshClaimInfo()).claims : cached.claims);
}
