import { useQuery } from '@apollo/client/react';
import { noFeatures } from '@/config/features/featureTypes';
import { ignore } from '../helpers/ignore';
import { useFeatures } from './features';
import { featuresQuery } from './features.graphql';

export type FeatureLoading = { state: 'Loading' | 'Loaded' } | { state: 'Error'; retry: () => void };

/** Tells "no features" from features that haven't come. An answer without a feature set is a failure too. */
export function useFeatureLoading(): FeatureLoading {
  const features = useFeatures();
  const { data, loading, error, refetch } = useQuery(featuresQuery, {
    context: { realm: 'appInstall' },
    fetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  if (features !== noFeatures) return { state: 'Loaded' };
  // A feature set that has come is still being read.
  if (loading || (data?.featureConfiguration && !error)) return { state: 'Loading' };
  // A failure shows in the next state.
  return { state: 'Error', retry: () => void refetch().catch(ignore) };
}
