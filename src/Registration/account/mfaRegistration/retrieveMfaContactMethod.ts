import type { mfaContactInfoQuery } from '@/config/gatewayTypes';
import type { MfaContacts } from '@/config/routes/onboarding';
import { gatewayError } from '@/services/account/authErrors';
import { getCarrier } from '@/services/carrier';
import { clientPromise } from '@/services/client/client';
import { somethingWentWrong } from '../somethingWentWrong';
import { mfaContactInfo } from './mfaContactInfo.graphql';

type Result = { success: true; data?: mfaContactInfoQuery } | { success: false; reason: string };

/** Looks up the contacts of the account holder whom one contact belongs to. They come masked. */
export async function retrieveMfaContactMethod(contactInfo: MfaContacts): Promise<Result> {
  try {
    const client = await clientPromise;
    const { appBrandingKey } = await getCarrier();
    const { data } = await client.query({
      query: mfaContactInfo,
      variables: { input: { contactInfo, appBrandingKey } },
      // The cache is stored in the clear, and it names an answer by what was asked.
      fetchPolicy: 'no-cache',
    });
    return { success: true, data };
  } catch (error) {
    return { success: false, reason: gatewayError(error)?.message ?? somethingWentWrong() };
  }
}
