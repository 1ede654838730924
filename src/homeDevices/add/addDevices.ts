/*
 * Adds devices to the home through a mutation and marks the new ones in the store. If the mutation
 * fails without a clear refusal, the list is fetched again and compared with the one cached
 * before, to find out whether the devices were added after all. A last fetch brings the cached
 * list up to date.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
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
  // A manual entry sends its make as the vendor and leaves out the network name.
  const isScanned = source === 'Wi-Fi scan';
  return {
    deviceAttributes: { bestType, bestMake, bestModel, vendor: isScanned ? vendor : bestMake },
    ownershipAttributes: isScanned ? { bestName } : {},
  };
}

/** Rejects only when nothing was added, as far as the list tells. */
export async function addDevices(devices: readonly NamedDevice[], source: DeviceSource): Promise<void> {
  const client = await clientPromise;
  // Has to be read before the mutation, since it is the state that `findAdded` compares with.
  const known = client.readQuery({ query: GET_CONNECTED_DEVICES })?.ownedConnectedDevices;
  const askForAll = () => client.query({ query: GET_CONNECTED_DEVICES, fetchPolicy: 'network-only' });

  async function add() {
    const { data } = await client.mutate({
      mutation: ADD_DEVICE,
      variables: { input: { devices: devices.map((device) => entryOf(device, source)) } },
      context: { isSentOnce: true },
    });
    return confirmed(data?.addConnectedDevices).ownedConnectedDevices ?? [];
  }

  /** The answer may be all that was lost, unless the gateway has refused. */
  async function findAdded(failure: unknown) {
    // Without an earlier list every device would look new, and a GraphQL error is an answer from
    // the server, so in both cases the failure stands.
    if (!known || CombinedGraphQLErrors.is(failure)) throw failure;
    const { data } = await askForAll();
    // If a and b were known and the fresh list holds a, b and c, then c counts as added and the
    // failure is dropped.
    const added = data?.ownedConnectedDevices?.filter(({ id }) => !known.some((device) => device.id === id));
    if (!added?.length) throw failure;
    return added;
  }

  const added = await add().catch(findAdded);
  const store = await storePromise;
  for (const { id } of added) {
    if (id) store.dispatch(deviceListActions.addNewDevice(id));
  }
  // The devices are in by now, so a failed refresh must not reject and make the caller report an
  // error.
  await askForAll().catch(ignore);
}
