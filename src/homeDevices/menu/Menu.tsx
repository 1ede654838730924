/*
 * Connects the three-dot menu to renaming and deleting the device in view. The dialogs are
 * rendered beside the menu, not in it, as the popup is gone once an item is chosen.
 */
import { StyleSheet } from 'react-native';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { OwnedConnectedDevice } from '../list/connectedDevice';
import { ContextMenu } from './ContextMenu';
import { useDeviceMenu } from './useDeviceMenu';

/** In the header, for the device in view. */
export function Menu({ device, canDelete }: { device?: OwnedConnectedDevice; canDelete: boolean }) {
  const { rename, remove, dialogs } = useDeviceMenu('My devices');
  // Without a device id both items are disabled, since a request couldn't name the device;
  // deleting also needs the caller's leave.
  return (
    <>
      <ContextMenu
        buttonFill={useTheme().colors.onNavigationBar}
        style={styles.button}
        onRename={() => device && rename(device)}
        onDelete={() => device && remove(device)}
        renameDisabled={!device?.id}
        deleteDisabled={!device?.id || !canDelete}
      />
      {dialogs}
    </>
  );
}

const styles = StyleSheet.create({ button: { marginRight: 16 } });
