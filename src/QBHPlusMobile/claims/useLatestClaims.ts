import { useEffect, useState } from 'react';
import type { HomeClaim } from '@/config/routes/plan';
import { useFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import {
  getCachedClaimInfo,
  refreshClaimInfo,
  refreshClaimsLastUpdatedAt,
  shouldRefreshClaims,
} from './claimInfo';

const none: HomeClaim[] = [];

/** The claims of the home product: first those of the last answer, then newer ones if there are any. */
export function useLatestClaims(): HomeClaim[] {
  const hasHome = useFeatures().homeFeature !== null;
  const [claims, setClaims] = useState(none);
  useEffect(() => {
    if (!hasHome) return;
    let isCurrent = true;
    refreshClaimsIfNeeded((latest) => {
      if (isCurrent) setClaims(latest);
      // The claims that show stay when newer ones can't be had.
    }).catch(ignore);
    return () => {
      isCurrent = false;
      setClaims(none);
    };
  }, [hasHome]);
  return claims;
}

async function refreshClaimsIfNeeded(show: (claims: HomeClaim[]) => void): Promise<void> {
  const cached = await getCachedClaimInfo();
  show(cached.claims);
  if (!shouldRefreshClaims(await refreshClaimsLastUpdatedAt(), cached.claimsLastUpdatedAt)) return;
  show((await refreshClaimInfo()).claims);
}
