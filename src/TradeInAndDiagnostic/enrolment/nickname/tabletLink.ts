/*
 * Obtains the link to a tablet's tests for a device in the inventory. Every failure, be it missing
 * ids, a rejected request or an empty answer, comes down to undefined first and then to one error
 * for the caller.
 */
import { getOrRefreshAccessToken } from '@/services/account/getOrRefreshAccessToken';
import { createDiagnosticsUrl, type Plan } from '@/services/devices/createDiagnosticsUrl';

async function request({ contractId, inventoryId }: Plan, deviceId: number, number: string) {
  // The inventory's id is compared with undefined, so an id of 0 passes, while an empty contract
  // id doesn't.
  if (!contractId || inventoryId === undefined) return undefined;
  const { diagnosticsUrl } = await createDiagnosticsUrl({
    certificateNumber: contractId,
    deviceIdFromInventory: deviceId,
    deviceIdentityNumber: number,
    deviceInventoryId: inventoryId,
    deviceType: 'TABLET',
    oktaAccessToken: await getOrRefreshAccessToken(),
  });
  if (!diagnosticsUrl) console.error('Error', 'Failed to generate diagnostics URL.');
  return diagnosticsUrl;
}

/** The link to the tests of a tablet that is in the inventory. Rejects when there is none. */
export async function tabletLink(plan: Plan, deviceId: number, number: string): Promise<string> {
  // The cause of a rejection is dropped here; callers get the fixed message below.
  const url = await request(plan, deviceId, number).catch(() => undefined);
  if (url) return url;
  const message = 'Url for QR Code not generated';
  console.error(message);
  throw new Error(message);
}
