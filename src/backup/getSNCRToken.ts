import { clientPromise } from '@/services/client/client';
import { CREATE_SNCR_TOKEN } from './signIn/sncrToken.graphql';

/** What signs the user in to the backup's cloud; null when the gateway gives none. */
export async function getSNCRToken(): Promise<string | null> {
  try {
    const client = await clientPromise;
    const { data } = await client.mutate({ mutation: CREATE_SNCR_TOKEN, fetchPolicy: 'no-cache' });
    return data?.createSncrToken?.token ?? null;
  } catch {
    return null;
  }
}
