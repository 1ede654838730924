import { useQuery } from '@apollo/client/react';
import type { protectionInfoQuery } from '@/config/gatewayTypes';
import { useCarrier } from '../carrier';
import type { FeatureLoading } from '../features/useFeatureLoading';
import { ignore } from '../helpers/ignore';
import { PROTECTION_INFO } from './protectionInfo.graphql';

export type ProtectionInfo = protectionInfoQuery;

const useProtectionQuery = (deductibleCopyId?: string) =>
  useQuery(PROTECTION_INFO, {
    variables: { deductibleCopyId },
    context: { realm: 'appInstall' },
    fetchPolicy: 'cache-and-network',
  });

/** The latest answer about the plan of this phone; null before the first. A failure keeps the earlier one. */
export function useProtectionInfo(deductibleCopyId?: string): ProtectionInfo | null {
  const { data, previousData } = useProtectionQuery(deductibleCopyId);
  return data ?? previousData ?? null;
}

/** Tells "not enrolled" from an answer that hasn't come. */
export function useProtectionLoading(): FeatureLoading {
  const { data, previousData, loading, refetch } = useProtectionQuery(useCarrier().deductibleCopyId);
  if ((data ?? previousData)?.enrollmentStatus) return { state: 'Loaded' };
  return loading ? { state: 'Loading' } : { state: 'Error', retry: () => void refetch().catch(ignore) };
}
