import { clientPromise } from '@/services/client/client';
import { REFRESH_AND_FETCH_CAS_CONTRACTS } from './contracts.graphql';

/** The numbers of the user's contracts, as the policy administration knows them now. */
export async function refreshAndFetchCasContracts(): Promise<string[]> {
  const client = await clientPromise;
  const { data, error } = await client.mutate({
    mutation: REFRESH_AND_FETCH_CAS_CONTRACTS,
    variables: { input: {} },
    context: { realm: 'appInstall' },
    fetchPolicy: 'no-cache',
    // Contracts count, whatever error came beside them.
    errorPolicy: 'all',
  });
  if (!data && error) throw error;
  return data?.refreshAndFetchCasContracts?.contracts ?? [];
}
