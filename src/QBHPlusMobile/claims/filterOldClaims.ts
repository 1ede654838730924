import { differenceInDays } from 'date-fns/differenceInDays';
import { parseISO } from 'date-fns/parseISO';
import type { HomeClaim } from '@/config/routes/plan';

/** Whole days by the phone's clock; no number when the text is no date. */
const daysDiff = (now: Date, earlier: HomeClaim['lastUpdate']) =>
  differenceInDays(now, parseISO(earlier ?? ''));

/** The claims that changed within the last week. One without a readable date is not among them. */
export const filterOldClaims = <Claim extends Pick<HomeClaim, 'lastUpdate'>>(
  claims: readonly Claim[],
  now = new Date(),
): Claim[] => claims.filter(({ lastUpdate }) => daysDiff(now, lastUpdate) < 7);
