import { storePromise } from '@/services/appStore';
import { clientPromise } from '@/services/client/client';
import { confirmed } from '@/services/client/confirmed';
import type { NamedDevice } from '@/services/devices/deviceNameFormatter';
import { ignore } from '@/services/helpers/ignore';
import { deviceListActions } from '@/services/store/deviceList';
import { ADD_DEVICE, GET_CONNECTED_DEVICES } from '../list/connectedDevices.graphql';

export type DeviceSource = 'Manual' | 'Wi-Fi scan';

/** Only a scan knows a device's vendor and its name on the network. */
function entryOf({ bestType, bestMake, bestModel, vendor, bestName }: NamedDevice, source: DeviceSource) {
  const isScanned = source === 'Wi-Fi scan';
  return {
    deviceAttributes: { bestType, bestMake, bestModel, vendor: isScanned ? vendor : bestMake },
    ownershipAttributes: isScanned ? { bestName } : {},
  };
}

/** Rejects only when nothing was added, so that another try never adds a device twice. */
export async function addDevices(devices: readonly NamedDevice[], source: DeviceSource): Promise<void> {
  const client = await clientPromise;
  const { data } = await client.mutate({
    mutation: ADD_DEVICE,
    variables: { input: { devices: devices.map((device) => entryOf(device, source)) } },
  });
  const store = await storePromise;
  for (const { id } of confirmed(data?.addConnectedDevices).ownedConnectedDevices ?? []) {
    if (id) store.dispatch(deviceListActions.addNewDevice(id));
  }
  await client.query({ query: GET_CONNECTED_DEVICES, fetchPolicy: 'network-only' }).catch(ignore);
}
