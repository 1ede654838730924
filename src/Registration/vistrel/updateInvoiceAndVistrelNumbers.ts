/*
 * Sends one mutation through the shared Apollo client and hands back just its success flag. A
 * missing payload gives undefined, which callers must not take for success; rejections pass
 * through to them.
 */
import type { UpdateInvoiceAndVistrelNumbersInput } from '@/config/gatewayTypes';
import { clientPromise } from '@/services/client/client';
import { UPDATE_INVOICE_AND_VISTREL } from './vistrel.graphql';

/** Ties this phone to the customer's plan and invoice. */
export async function updateInvoiceAndVistrelNumbers(
  input: UpdateInvoiceAndVistrelNumbersInput,
): Promise<{ success?: boolean | null }> {
  const client = await clientPromise;
  const { data } = await client.mutate({
    mutation: UPDATE_INVOICE_AND_VISTREL,
    variables: { input },
    context: { realm: 'appInstall' },
  });
  return { success: data?.updateInvoiceAndVistrelNumbers?.success };
}
