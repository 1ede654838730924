import type { ApolloClient } from '@apollo/client';
import { emitActiveDevice } from '@/services/devices/activeDevice';
import { inListOrder, type OwnedConnectedDevice } from '../list/connectedDevice';
import { GET_CONNECTED_DEVICES as query } from '../list/connectedDevices.graphql';

const cachedDevices = (client: ApolloClient) =>
  inListOrder(client.readQuery({ query })?.ownedConnectedDevices ?? []);

const getNewActiveDevice = (devices: readonly OwnedConnectedDevice[], deleted: number) =>
  devices[deleted + 1] ?? devices[deleted - 1];

/** The device and the list around it. Throws for a device that the gateway couldn't be told about. */
export function findCachedDevice(client: ApolloClient, id: string) {
  const devices = cachedDevices(client);
  const position = devices.findIndex((device) => device.id === id);
  const device = devices[position];
  const ownedDeviceId = Number(id);
  if (!id || Number.isNaN(ownedDeviceId) || !device) throw new Error(`There is no device "${id}".`);
  return { device, ownedDeviceId, neighbour: getNewActiveDevice(devices, position) };
}

/** Edits the list as it is now: other changes may have come since a request left. */
export function editCachedDevices(
  client: ApolloClient,
  edit: (devices: readonly OwnedConnectedDevice[]) => OwnedConnectedDevice[],
): void {
  client.cache.updateQuery({ query }, (data) =>
    data?.ownedConnectedDevices
      ? { ...data, ownedConnectedDevices: edit(data.ownedConnectedDevices) }
      : undefined,
  );
}

export function publishCachedDevice(client: ApolloClient, id: string): void {
  const devices = cachedDevices(client);
  const device = devices.find((cached) => cached.id === id);
  if (device) emitActiveDevice(id, device, device !== devices[0]);
}
