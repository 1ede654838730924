import { clientPromise } from '@/services/client/client';
import { GET_MISKEL_CONSENT } from './miskelConsent.graphql';

/** Nobody has chosen for this phone number yet. */
export const ECONSENT_NOT_FOUND = 'miskel_econsent_not_found';

/** The paperless choice that the gateway has on file; null when it can't be asked. */
export async function getMiskelConsent(mobileNumber: string, level: 'Account' | 'MobileNumber') {
  try {
    const client = await clientPromise;
    const { data } = await client.query({
      query: GET_MISKEL_CONSENT,
      variables: { input: { level, mobileNumber } },
      context: { realm: 'appInstall' },
      fetchPolicy: 'no-cache',
    });
    return data?.getMiseklEconsent ?? null;
  } catch (error) {
    return JSON.stringify(error).includes(ECONSENT_NOT_FOUND) ? ECONSENT_NOT_FOUND : null;
  }
}
