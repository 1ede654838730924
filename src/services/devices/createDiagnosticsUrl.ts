import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { CreateWebDiagnosticsUrlInput } from '@/config/gatewayTypes';
import { refreshAccessToken } from '../account/getOrRefreshAccessToken';
import { clientPromise } from '../client/client';
import { CREATE_WEB_DIAGNOSTICS_URL } from './diagnosticsUrl.graphql';

/** The input holds the user's token: neither it nor a failure of this request belongs in a log. */
export async function createDiagnosticsUrl(
  input: CreateWebDiagnosticsUrlInput,
): Promise<{ diagnosticsUrl?: string }> {
  const client = await clientPromise;
  const request = (oktaAccessToken: string) =>
    client.mutate({
      mutation: CREATE_WEB_DIAGNOSTICS_URL,
      variables: { input: { ...input, oktaAccessToken } },
      context: { realm: 'appInstall' },
      fetchPolicy: 'no-cache',
    });
  const { data } = await request(input.oktaAccessToken).catch(async (error) => {
    // The gateway has no one word for a refused token.
    if (!CombinedGraphQLErrors.is(error)) throw error;
    return request(await refreshAccessToken());
  });
  return { diagnosticsUrl: data?.createWebDiagnosticsUrl?.diagnosticsUrl ?? undefined };
}

export interface Plan {
  contractId: string;
  inventoryId?: number;
  mobileInventoryId?: number;
}

/** How the requests for a watch and for an invite name the plan. */
export const planInput = ({ contractId, inventoryId, mobileInventoryId }: Plan) => ({
  certificateNumber: contractId,
  deviceIdFromInventory: mobileInventoryId ?? 0,
  deviceInventoryId: inventoryId ?? 1,
});

/** Has the link to its tests sent to another phone. Rejects unless the message went out. */
export async function sendInvitation(
  plan: Plan,
  oktaAccessToken: string,
  phoneNumber: string | null,
): Promise<void> {
  const { diagnosticsUrl } = await createDiagnosticsUrl({
    ...planInput(plan),
    deviceIdentityNumber: '',
    deviceType: 'PHONE',
    oktaAccessToken,
    phoneNumber,
    sendInvitationSms: true,
  });
  if (diagnosticsUrl !== 'sent_by_sms') throw new Error('The invite was not sent');
}
