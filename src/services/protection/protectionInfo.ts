import { useQuery } from '@apollo/client/react';
import type { protectionInfoQuery } from '@/config/gatewayTypes';
import { PROTECTION_INFO } from './protectionInfo.graphql';

export type ProtectionInfo = protectionInfoQuery;

/** The latest answer about the plan of this phone; null before the first. A failure keeps the earlier one. */
export function useProtectionInfo(deductibleCopyId?: string): ProtectionInfo | null {
  const { data, previousData } = useQuery(PROTECTION_INFO, {
    variables: { deductibleCopyId },
    context: { realm: 'appInstall' },
    fetchPolicy: 'cache-and-network',
  });
  return data ?? previousData ?? null;
}
