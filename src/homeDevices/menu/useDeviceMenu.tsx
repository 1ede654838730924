/*
 * Joins the rename and delete states of a screen's device menus with the dialogs that show them.
 * Each menu action turns its device into a target and hands it to the matching state, whose values
 * are then spread into that dialog. The screen has to draw `dialogs` itself, or neither action
 * becomes visible.
 */
import { deviceNameFormatter } from '@/services/devices/deviceNameFormatter';
import type { OwnedConnectedDevice } from '../list/connectedDevice';
import { DeleteDialog, RenameDialog } from './dialogs';
import { useDeleteState } from './useDeleteState';
import { useRenameState } from './useRenameState';

/** What a screen's device menus do, and the dialogs that it draws for them. `from` names it in analytics. */
export function useDeviceMenu(from: string) {
  const renaming = useRenameState();
  const deleting = useDeleteState();
  const targetOf = (device: OwnedConnectedDevice) => ({
    id: device.id ?? '',
    genericName: deviceNameFormatter(device),
    userSpecificName: deviceNameFormatter(device, true),
    from,
  });
  return {
    rename(device: OwnedConnectedDevice) {
      const target = targetOf(device);
      // `||` rather than `??`, so that an empty user-specific name also falls back to the generic
      // one as the dialog's first text.
      const currentName = target.userSpecificName || target.genericName;
      renaming.openRename(target, currentName);
    },
    remove: (device: OwnedConnectedDevice) => deleting.openDelete(targetOf(device)),
    dialogs: (
      <>
        <RenameDialog {...renaming} />
        <DeleteDialog {...deleting} />
      </>
    ),
  };
}
