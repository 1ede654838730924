/*
 * Builds the parameters of the estimate's screen from a device search: it takes the first device,
 * asks the service for its value and joins both with the identity number. It rejects if there is
 * no device or no amount.
 */
import type {
  EstimatedTradeInValue,
  LogisticsDevice,
  LogisticsDeviceSearchResult,
} from '@/config/routes/tradeIn';
import { clientPromise } from '@/services/client/client';
import { FetchEstimatedTradeInValue } from './catalogue.graphql';

async function fetchEstimatedTradeInValue(
  deviceIdentityNumber: string,
  { modelIdentifier }: LogisticsDevice,
): Promise<EstimatedTradeInValue> {
  const client = await clientPromise;
  // network-only skips the cached answer, so each call asks the service for the current estimate.
  const { data } = await client.query({
    query: FetchEstimatedTradeInValue,
    variables: { input: { deviceIdentityNumber, modelIdentifier } },
    context: { realm: 'appInstall' },
    fetchPolicy: 'network-only',
  });
  const { optimistic, pessimistic } = data?.deviceEstimatedTradeInValue ?? {};
  // One amount stands in for a missing other: with no optimistic value and a pessimistic one of
  // 80, both become 80. An amount of 0 counts as known, since `??` passes over only null and
  // undefined.
  const known = optimistic ?? pessimistic;
  if (known == null) throw new Error('No estimate came');
  return { optimistic: optimistic ?? known, pessimistic: pessimistic ?? known };
}

/** What the estimate's screen tells about the first device found. Rejects when there is none. */
export async function estimateFirstDevice(
  deviceIdentityNumber: string,
  { devices: [device] }: LogisticsDeviceSearchResult,
) {
  if (!device) throw new Error('No device was found');
  const { brand, material, model, modelIdentifier, screenSize, storageSize } = device;
  return {
    deviceIdentityNumber,
    deviceInformation: { make: brand, material, model, modelIdentifier, screenSize, storageSize },
    estimatedTradeInValue: await fetchEstimatedTradeInValue(deviceIdentityNumber, device),
  };
}
