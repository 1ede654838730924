import { useQuery } from '@apollo/client/react';
import { featuresQuery } from '@/services/features/features.graphql';

export type FeatureLoading = { state: 'Loading' | 'Loaded' } | { state: 'Error'; retry: () => void };

/** Without its features the dashboard is empty, so it tells why, and can ask for them again. */
export function useFeatureLoading(): FeatureLoading {
  const { loading, error, refetch } = useQuery(featuresQuery, {
    context: { realm: 'appInstall' },
    fetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  if (loading) return { state: 'Loading' };
  if (!error) return { state: 'Loaded' };
  // A failure shows in the next state.
  return { state: 'Error', retry: () => void refetch().catch(() => undefined) };
}
