import { getCarrier } from '../carrier';
import { clientPromise } from '../client/client';
import { checkForOktaAccount } from './accounts.graphql';

async function hasAccount(contact: { email: string } | { lineNumber: string }): Promise<boolean> {
  const { appBrandingKey } = await getCarrier();
  const client = await clientPromise;
  const { data } = await client.query({
    query: checkForOktaAccount,
    variables: { appBrandingKey, ...contact },
    // The cache is stored in the clear, and it names an answer by what was asked.
    fetchPolicy: 'no-cache',
  });
  return data?.checkForOktaAccount?.result ?? false;
}

/** Whether the identity provider has an account for this contact. */
export const checkEmailRegistrationStatusForOkta = (email: string) => hasAccount({ email });
export const checkPhoneRegistrationStatusForOkta = (lineNumber: string) => hasAccount({ lineNumber });
