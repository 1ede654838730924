/*
 * Turns the loaded devices into entries for tiles. Each device is joined with its two names, its
 * mark as new from the store, and callbacks bound to that device and its position. The entries are
 * made again on each render, so positions follow the current list.
 */
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { deviceNameFormatter } from '@/services/devices/deviceNameFormatter';
import { deviceListActions } from '@/services/store/deviceList';
import type { OwnedConnectedDevice } from '../list/connectedDevice';
import { useDeviceList } from '../list/useDeviceList';
import type { TileEntry } from './DeviceTile';

interface TileActions {
  /**
   * Takes the place in the list, counted from 0, so a device without an id can be opened too.
   */
  open: (position: number) => void;
  rename: (device: OwnedConnectedDevice) => void;
  remove: (device: OwnedConnectedDevice) => void;
}

/** A tile for each of the home's devices, once they are loaded. */
export function useDeviceListProcessor({ open, rename, remove }: TileActions) {
  const dispatch = useAppDispatch();
  const newDevices = useAppSelector(({ deviceList }) => deviceList.newDevices);
  const list = useDeviceList();

  const entryOf = (device: OwnedConnectedDevice, position: number): TileEntry => ({
    id: device.id,
    userSpecificName: deviceNameFormatter(device, true),
    genericName: deviceNameFormatter(device),
    type: device.bestType,
    isNew: newDevices[device.id ?? ''] === true,
    onSelect() {
      // Opening a device ends its time as new. Without an id there is no mark to clear, and the
      // tile just opens.
      if (device.id) dispatch(deviceListActions.markDeviceViewed(device.id));
      open(position);
    },
    onRename: () => rename(device),
    onDelete: () => remove(device),
  });

  return {
    entries: list.type === 'Success' ? list.ownedConnectedDevices.map(entryOf) : undefined,
    hasFailed: list.type === 'Failure',
    refetch: list.refetch,
  };
}
