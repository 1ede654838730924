/*
 * Keeps track of the device that is about to be deleted and carries the deletion out. On
 * confirmation the device leaves the cached list before the server has answered; a failure puts it
 * back, unless the server's own list shows that it is gone. The store hears of the deletion last,
 * once it is certain.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useAnalytics } from '@/services/analytics/analytics';
import { useAppDispatch } from '@/services/appStore';
import { confirmed } from '@/services/client/confirmed';
import { deviceListActions } from '@/services/store/deviceList';
import type { OwnedConnectedDevice } from '../list/connectedDevice';
import { GET_CONNECTED_DEVICES, REMOVE_OWNED_DEVICES } from '../list/connectedDevices.graphql';
import { DeviceDeleted } from '../list/homeDeviceEvents';
import { editCachedDevices, findCachedDevice, publishCachedDevice } from './cachedDevices';
import type { RenameTarget } from './useRenameState';

export interface DeleteTarget extends RenameTarget {
  /**
   * Goes into the analytics event only; the request itself needs just the id.
   */
  userSpecificName: string;
}

export type DeleteState = ReturnType<typeof useDeleteState>;

export function useDeleteState() {
  const client = useApolloClient();
  const analytics = useAnalytics();
  const dispatch = useAppDispatch();
  // Doubles as the dialog's visibility: it is open while there is a target.
  const [target, setTarget] = useState<DeleteTarget>();

  /** A request whose answer was lost is sent again, and then refused as the device isn't there any more. */
  async function isGone(id: string): Promise<boolean> {
    const { data } = await client.query({ query: GET_CONNECTED_DEVICES, fetchPolicy: 'network-only' });
    // Without a list there is no proof that the device is gone, so the answer is no and the first
    // error stands.
    return data?.ownedConnectedDevices?.every((device) => device.id !== id) ?? false;
  }

  /** The device leaves the list at once. Rejects when it stays or comes back. */
  async function onDelete(): Promise<void> {
    // Closes the dialog at once. `target` still has its value below, as setting state doesn't
    // change the variable of this render.
    setTarget(undefined);
    if (!target) return;
    const { id, from, genericName, userSpecificName } = target;
    // Has to come before the edit, while the device and its neighbour can still be found. If it
    // throws, nothing has been changed yet.
    const { device, ownedDeviceId, neighbour } = findCachedDevice(client, id);
    const others = (devices: readonly OwnedConnectedDevice[]) => devices.filter((one) => one.id !== id);

    analytics.trackEvent(DeviceDeleted(from, genericName, userSpecificName));
    editCachedDevices(client, others);
    // The neighbour is the next device, or the one before if the last is deleted: of A, B and C,
    // deleting B leads to C and deleting C to B. It is published after the edit, so that it is
    // compared with the first device of the shortened list.
    if (neighbour?.id) publishCachedDevice(client, neighbour.id);
    try {
      const { data } = await client.mutate({
        mutation: REMOVE_OWNED_DEVICES,
        variables: { input: { ownedDeviceIds: [ownedDeviceId] } },
      });
      confirmed(data?.removeOwnedDevices);
    } catch (error) {
      // Filtering first avoids a duplicate if a refetch has brought the device back meanwhile.
      // Adding it at the end is fine, as readers sort the list by id.
      editCachedDevices(client, (devices) => [...others(devices), device]);
      // Only a refusal by the server is worth checking against its list; other errors, such as a
      // lost connection, are passed on as they are.
      if (!CombinedGraphQLErrors.is(error) || !(await isGone(id))) throw error;
    }
    // Needed again because the device was put back above before it proved to be gone, or may have
    // returned with a refetch during the request.
    editCachedDevices(client, others);
    dispatch(deviceListActions.deleteDevices([id]));
  }

  return {
    deleteVisible: target !== undefined,
    openDelete: (next: DeleteTarget) => setTarget(next),
    onDelete,
    onDismissDelete: () => setTarget(undefined),
  };
}
