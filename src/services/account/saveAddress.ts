/*
 * Sends the confirmed contact data to the gateway in the user realm and turns both the answer and
 * a thrown error into a ServiceResult, so that a form can branch on `success` instead of catching.
 */
import type { UpdateCustomerInfoInput } from '@/config/gatewayTypes';
import { localize } from '@/localization/localize';
import { clientPromise } from '../client/client';
import { UPDATE_CUSTOMER_INFO } from './accounts.graphql';
import { refusedResult } from './authErrors';
import type { ServiceResult } from './registrationResult';

const genericText = localize('LABEL')('Something went wrong, please try again');

/** Stores the contact data that the customer has confirmed. */
export async function saveAddress(input: UpdateCustomerInfoInput['input']): Promise<ServiceResult> {
  try {
    const client = await clientPromise;
    const { data } = await client.mutate({
      mutation: UPDATE_CUSTOMER_INFO,
      variables: { input: { input } },
      context: { realm: 'user' },
      fetchPolicy: 'no-cache',
    });
    // An answer without `success`, or without data at all, counts as a failure too, although
    // nothing was thrown.
    return data?.updateCustomerInfo?.success ? { success: true } : { success: false, reason: genericText };
  } catch (error) {
    return refusedResult(error, genericText);
  }
}
