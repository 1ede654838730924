/*
 * Queries the coverages of the configured contract. A failure and a build without the feature both
 * give undefined, so callers can't tell them apart.
 */
import type { FetchPolicy } from '@apollo/client';
import { isSundrelEnabled } from '@/config/buildSwitches';
import { SUNDREL_CONTRACT_NUMBER, SUNDREL_ZIP_CODE } from '@/config/environment';
import { clientPromise } from '../client/client';

export const sundrelContract = { contractNumber: SUNDREL_CONTRACT_NUMBER, zipCode: SUNDREL_ZIP_CODE };

/** The customer's coverages, which the screens then read from the cache. Never fails. */
export async function fetchSundrelPolicy(fetchPolicy: FetchPolicy) {
  if (!isSundrelEnabled) return undefined;
  try {
    // Loaded inside the `try`, so that a failed import ends as undefined too.
    const { getSundrelCoveragesQuery: query } = await import('./coverages.graphql');
    const client = await clientPromise;
    // Without `await` here a rejected query would slip past the `catch`.
    return await client.query({
      query,
      variables: sundrelContract,
      fetchPolicy,
      context: { realm: 'appInstall' },
    });
  } catch {
    return undefined;
  }
}
