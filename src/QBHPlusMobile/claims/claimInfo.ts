import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import type { getClaimsQuery } from '@/config/gatewayTypes';
import type { HomeClaim } from '@/config/routes/plan';
import { clientPromise } from '@/services/client/client';
import { isRecord, isString } from '@/services/helpers/json';
import { claimsQuery, updatedAtQuery } from './latestClaims.graphql';

export interface ClaimInfo {
  /** When the claims last changed on the server. */
  claimsLastUpdatedAt?: Date;
  claims: HomeClaim[];
  /** The server has answered, if only that there are none. */
  isKnown: boolean;
}

const context = { realm: 'appInstall' } as const;

/** What the last answer said; nothing when there is none. */
export async function getCachedClaimInfo(): Promise<ClaimInfo> {
  try {
    const client = await clientPromise;
    return parseClaimInfo(client.readQuery({ query: claimsQuery }));
  } catch {
    return { claims: [], isKnown: false };
  }
}

/**
 * Leaves the cache alone: there the time belongs to the claims beside it. With a newer time, claims that then can't
 * be fetched would pass for up to date ever after.
 */
export async function refreshClaimsLastUpdatedAt(): Promise<Date | undefined> {
  const client = await clientPromise;
  const { data, error } = await client.query({
    query: updatedAtQuery,
    context,
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  });
  if (!data) throw error ?? new Error('No answer about claims');
  const { appInstall } = data;
  const updatedAt = readTime(appInstall?.user?.claimsLastUpdatedAt);
  // Nobody asks for claims that there never were: so the next start is told here that there are none.
  if (appInstall?.user && !updatedAt && !(await getCachedClaimInfo()).isKnown) {
    const user = { ...appInstall.user, claims: [] };
    client.writeQuery({ query: claimsQuery, data: { ...data, appInstall: { ...appInstall, user } } });
  }
  return updatedAt;
}

export async function refreshClaimInfo(): Promise<ClaimInfo> {
  const client = await clientPromise;
  const { data } = await client.query({ query: claimsQuery, context, fetchPolicy: 'network-only' });
  return parseClaimInfo(data);
}

function parseClaimInfo(data: getClaimsQuery | null | undefined): ClaimInfo {
  const user = data?.appInstall?.user;
  return {
    claimsLastUpdatedAt: readTime(user?.claimsLastUpdatedAt),
    claims: (user?.claims ?? []).map((claim) => ({
      ...claim,
      incidentId: claim.incidentId ?? '',
      status: claim.status ?? '',
      serviceProvider: readProvider(claim.serviceProvider),
    })),
    isKnown: Boolean(data),
  };
}

/** Its form is the provider's own. */
function readProvider(provider: unknown): HomeClaim['serviceProvider'] {
  if (!isRecord(provider)) return null;
  const { address, phoneNumber } = provider;
  return {
    ...(isString(address) && { address }),
    ...(isString(phoneNumber) && { phoneNumber }),
  };
}

function readTime(text: string | null | undefined): Date | undefined {
  const time = parseISO(text ?? '');
  return isValid(time) ? time : undefined;
}

export const shouldRefreshClaims = (onServer: Date | undefined, inCache: Date | undefined): boolean =>
  onServer !== undefined && (inCache === undefined || onServer > inCache);
