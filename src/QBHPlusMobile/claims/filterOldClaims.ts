import { differenceInDays } from 'date-fns/differenceInDays';
import { parseISO } from 'date-fns/parseISO';
import type { HomeClaim } from '@/config/routes/plan';

/** The claims that changed within the last week. One without a readable date is not among them. */
export const filterOldClaims = <Claim extends Pick<HomeClaim, 'lastUpdate'>>(
  claims: readonly Claim[],
  now = new Date(),
): Claim[] => claims.filter(({ lastUpdate }) => differenceInDays(now, parseISO(lastUpdate ?? '')) < 7);
