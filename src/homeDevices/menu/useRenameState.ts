/*
 * Renames a device optimistically: the cached list gets the new nickname first, the mutation
 * follows, and a failure restores the old nickname before the error goes on to the caller. A
 * target that is set is what makes the dialog visible, so opening sets it, and both confirming and
 * dismissing clear it.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useAnalytics } from '@/services/analytics/analytics';
import { confirmed } from '@/services/client/confirmed';
import { UPDATE_DEVICE_NICKNAME } from '../list/connectedDevices.graphql';
import { DeviceRenamedEvent } from '../list/homeDeviceEvents';
import { editCachedDevices, findCachedDevice, publishCachedDevice } from './cachedDevices';

export interface RenameTarget {
  id: string;
  genericName: string;
  /** Where the user began, for analytics. */
  from: string;
}

export type RenameState = ReturnType<typeof useRenameState>;

export function useRenameState() {
  const client = useApolloClient();
  const analytics = useAnalytics();
  const [target, setTarget] = useState<RenameTarget>();
  const [renameValue, setRenameValue] = useState('');

  /** The list shows the name at once. Rejects when the device keeps its old one. */
  async function onRename(): Promise<void> {
    // Closes the dialog even when the name is blank. The `target` tested next is still this
    // render's value, as setting state doesn't change it here.
    setTarget(undefined);
    if (!target || !renameValue.trim()) return;
    const { id, from, genericName } = target;
    // Must be read before the first edit of the cache, because the catch block restores
    // `device.nickname`.
    const { device, ownedDeviceId } = findCachedDevice(client, id);
    // Takes null too, so that a device without a nickname can get that state back.
    const name = (nickname: string | null) =>
      editCachedDevices(client, (devices) =>
        devices.map((one) => (one.id === id ? { ...one, nickname } : one)),
      );

    name(renameValue);
    analytics.trackEvent(DeviceRenamedEvent(from, genericName, renameValue));
    try {
      const { data } = await client.mutate({
        mutation: UPDATE_DEVICE_NICKNAME,
        variables: { input: { nickname: renameValue, ownedDeviceId } },
      });
      // Stands inside the try, so that a throw from here is rolled back like a failed request.
      confirmed(data?.changeOwnedDeviceNickname);
    } catch (error) {
      name(device.nickname);
      throw error;
    }
    name(renameValue);
    publishCachedDevice(client, id);
  }

  return {
    renameVisible: target !== undefined,
    openRename(next: RenameTarget, text: string) {
      setTarget(next);
      setRenameValue(text);
    },
    renameValue,
    setRenameValue,
    onRename,
    onDismissRename: () => setTarget(undefined),
  };
}
