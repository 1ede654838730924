/*
 * Sends the choice from a bundle to the gateway and then reloads what depends on it. The save
 * alone decides the result. The reloads are waited for, so the cache has had its chance to change
 * before the caller goes on.
 */
import { clientPromise } from '@/services/client/client';
import { confirmed } from '@/services/client/confirmed';
import { getSundrelCoveragesQuery, updateSundrelCoverages } from '@/services/coverages/coverages.graphql';
import { sundrelContract } from '@/services/coverages/fetchSundrelPolicy';
import { featuresQuery } from '@/services/features/features.graphql';
import type { Coverage, CoverageBundle } from './coverage';

/** Says whether the gateway has taken the selection. Never fails. */
export async function saveCoverages(bundle: CoverageBundle, cart: readonly Coverage[]): Promise<boolean> {
  const client = await clientPromise;
  const codes = cart.map(({ productCode }) => productCode);
  // Coverages outside the cart are sent too, selected only if they are core. With a core A, an
  // optional B and a cart of C, that gives A true, B false, C true.
  const selectedOptionalCoverages = [
    ...bundle.coverages
      .filter(({ productCode }) => !codes.includes(productCode))
      .map(({ productCode, isCore }) => ({ productCode, isSelected: isCore })),
    ...codes.map((productCode) => ({ productCode, isSelected: true })),
  ];
  const input = { ...sundrelContract, chosenProductCode: bundle.productCode, selectedOptionalCoverages };
  try {
    const { data } = await client.mutate({ mutation: updateSundrelCoverages, variables: { input } });
    confirmed(data?.updateSundrelCoverages);
  } catch {
    return false;
  }
  // The selection is saved, whether or not these come.
  await Promise.allSettled([
    client.query({
      query: getSundrelCoveragesQuery,
      variables: sundrelContract,
      fetchPolicy: 'network-only',
    }),
    client.query({ query: featuresQuery, context: { realm: 'appInstall' }, fetchPolicy: 'network-only' }),
  ]);
  return true;
}
