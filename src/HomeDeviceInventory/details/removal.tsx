/*
 * Shows the removal of a device: a button, a confirmation that wants the nickname typed, and a
 * veil with a spinner while the store works. RemoveDevice keeps no state; the alert's visibility
 * and the removal come from the hook's result that the caller passes in. BusyOverlay takes its cue
 * from the store instead, so it needs no props and no link to the button.
 */
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/services/appStore';
import { ConfirmationAlert } from '@/ui/alerts/ConfirmationAlert';
import { FullScreenLoadingSpinner } from '@/ui/loading/FullScreenLoadingSpinner';
import { Status } from '../records';
import { selectDevices, seleczUvozavDevices } from '../selectors';
import { StyledButton } from '../ui/StyledButton';
import { themedIcon } from '../ui/themedIcon';
import type { useRemoveDeviceFromInventory } from './useRemoveDeviceFromInventory';

interface RemoveDeviceProps {
  /**
   * The caller must run the hook and hand over its whole result, since the button opens the same
   * alert that the hook closes.
   */
  removal: ReturnType<typeof useRemoveDeviceFromInventory>;
  title: string;
  /** The request to type the nickname goes on from here. */
  lead: string;
  /**
   * Goes into both the question and the value to be typed, so the two agree: the lead "To remove
   * this Device" and the nickname Work Laptop give: To remove this Device type "Work Laptop"
   * below.
   */
  nickName?: string;
}

const TrashIcon = themedIcon(Trash, 'linkTextColor');

/** The button, and the question that it asks. */
export const RemoveDevice = ({ removal, title, lead, nickName = '' }: RemoveDeviceProps) => (
  <>
    <StyledButton
      title="Remove Device"
      variant="ghost"
      Icon={TrashIcon}
      onPress={() => removal.setDisplayConfirmRemoveDeviceAlert(true)}
    />
    <ConfirmationAlert
      isVisible={removal.displayConfirmRemoveDeviceAlert}
      title={title}
      message={`${lead} type "${nickName}" below.`}
      checkValue={nickName}
      onCancel={() => removal.setDisplayConfirmRemoveDeviceAlert(false)}
      onConfirm={removal.removeDevice}
    />
  </>
);

/** Covers the screen while a device is removed, or an enrolled one renamed. */
export function BusyOverlay() {
  const { updateMobileDeviceStatus } = useAppSelector(seleczUvozavDevices);
  const { deleteDeviceStatus } = useAppSelector(selectDevices);
  // One running request is enough to show the veil; it goes when neither status is Loading,
  // whether the request succeeded or failed.
  if (![updateMobileDeviceStatus, deleteDeviceStatus].includes(Status.Loading)) return null;
  // Absolute positioning fills the parent, so how much is covered depends on where the overlay is
  // placed.
  return (
    <View
      testID="busy-overlay"
      style={[StyleSheet.absoluteFill, { backgroundColor: 'rgba(255, 255, 255, 0.6)' }]}
    >
      <FullScreenLoadingSpinner />
    </View>
  );
}
