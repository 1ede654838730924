/*
 * Reads the customer's coverages through Apollo and renders the caller again when they change.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { getSundrelCoveragesQuery } from '@/services/coverages/coverages.graphql';
import { sundrelContract } from '@/services/coverages/fetchSundrelPolicy';
import type { Entitlement } from './coverage';

export interface Reading {
  fetchPolicy?: WatchQueryFetchPolicy;
}

/**
 * By default this sends no request: the result stays undefined until something else has filled the
 * cache.
 */
export function useEntitlement({ fetchPolicy = 'cache-only' }: Reading): Entitlement | undefined {
  const { data } = useQuery(getSundrelCoveragesQuery, { variables: sundrelContract, fetchPolicy });
  return data?.getSundrelCoverages ?? undefined;
}
