/*
 * Holds which device's menu is open and turns its two entries into actions. The first hook's
 * device and dismiss callback feed the second, which also needs a way to open the details screen.
 */
import { useState } from 'react';
import { useAppDispatch } from '@/services/appStore';
import { DeleteDevice, OpenEditForm, ShowDeviceDetailsForm } from '../actions';
import type { InventoryDevice } from '../records';
import type { Position } from './DeviceContextMenu';

/** Whose menu is open, and where in the window its button is. */
export function useDeviceMenuState() {
  // One value for both, so a position never stands without its device.
  const [menu, setMenu] = useState<{ position: Position; device: InventoryDevice }>();
  return {
    activeMenuDevice: menu?.device,
    menuPosition: menu?.position,
    onCardMenuPress: (position: Position, device: InventoryDevice) => setMenu({ position, device }),
    onDismissMenu: () => setMenu(undefined),
  };
}

interface OpenMenu {
  activeMenuDevice?: InventoryDevice;
  onDismissMenu: () => void;
  /** The device form stands on that screen. */
  openDetails: (id: number) => void;
}

export function useMenuActions({ activeMenuDevice: device, onDismissMenu, openDetails }: OpenMenu) {
  const dispatch = useAppDispatch();
  return {
    onEditDevice() {
      // Without a device nothing happens here, while deleting still closes the menu.
      if (!device) return;
      dispatch(OpenEditForm(device));
      // Clearing the menu's state doesn't affect the id used next, since device is this render's
      // own constant.
      onDismissMenu();
      openDetails(device.id);
      dispatch(ShowDeviceDetailsForm());
    },
    onDeleteDevice() {
      if (device) dispatch(DeleteDevice({ id: device.id }));
      onDismissMenu();
    },
  };
}
