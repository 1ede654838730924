/*
 * The dialogs for renaming and deleting a device, both built on one frame that runs the change and
 * reports its failure. The state behind them, including whether they are visible, comes from
 * outside; the frame only remembers that the last try failed. Submitting calls the change, which
 * closes the dialog itself, and a rejection brings up a message bar that lasts until it times out
 * or is tapped.
 */
import { type PropsWithChildren, useState } from 'react';
import { TextInput } from 'react-native';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { cursorColors } from '@/ui/inputs/field/cursorColors';
import { Dialog } from '@/ui/modal/Dialog';
import { Body } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { MessageBar } from './MessageBar';
import type { DeleteState } from './useDeleteState';
import type { RenameState } from './useRenameState';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

export function RenameDialog({
  renameVisible,
  renameValue,
  setRenameValue,
  onRename,
  onDismissRename,
}: RenameState) {
  const { primary, borderNeutral } = useTheme().colors;
  // Used for the colour of the border only. Its width doesn't change with the focus, so the text
  // stays where it is.
  const [isFocused, setFocused] = useState(false);
  return (
    <ChangeDialog
      visible={renameVisible}
      heading={title('Rename Device')}
      action={button('Rename')}
      failure={label("Couldn't rename device")}
      onSubmit={onRename}
      onCancel={onDismissRename}
    >
      <Field
        value={renameValue}
        onChangeText={setRenameValue}
        accessibilityLabel={title('Rename Device')}
        accessibilityHint={title('Input Text Type')}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        {...cursorColors(primary)}
        style={{ borderColor: isFocused ? primary : borderNeutral }}
      />
    </ChangeDialog>
  );
}

/**
 * Unlike renaming there is nothing to type here; the body names the account whose inventory loses
 * the device.
 */
export const DeleteDialog = ({ deleteVisible, onDelete, onDismissDelete }: DeleteState) => (
  <ChangeDialog
    visible={deleteVisible}
    heading={title('Are you sure you want to delete this device?')}
    action={button('Delete')}
    failure={label("Couldn't delete device")}
    onSubmit={onDelete}
    onCancel={onDismissDelete}
  >
    <Body>
      {label('This will remove it from your inventory in {{accountName}}.', {
        accountName: whiteLabelConfiguration.accountName,
      })}
    </Body>
  </ChangeDialog>
);

interface ChangeDialogProps {
  visible: boolean;
  heading: string;
  action: string;
  /** Told when `onSubmit` rejects; the dialog has closed by then. */
  failure: string;
  /**
   * Has to reject when the change didn't happen, and has to hide the dialog by itself: the frame
   * does neither for it.
   */
  onSubmit: () => Promise<void>;
  onCancel: () => void;
}

/**
 * `dialog` carries what is left, `visible` and the children, straight on to the Dialog.
 */
function ChangeDialog({
  heading,
  action,
  failure,
  onSubmit,
  onCancel,
  ...dialog
}: PropsWithChildren<ChangeDialogProps>) {
  const [hasFailed, setFailed] = useState(false);
  // The earlier message goes first. The bar starts its time anew only when it is mounted or its
  // text changes, and a second failure has the same text, so leaving it up would cut the new
  // message short.
  function submit() {
    setFailed(false);
    onSubmit().catch(() => setFailed(true));
  }
  // The bar stands outside the Dialog, which is already hidden when a failure comes in. Both need
  // this component to stay mounted after the dialog closes.
  return (
    <>
      <Dialog
        {...dialog}
        title={heading}
        onDismiss={onCancel}
        actions={[
          { text: button('Cancel'), onPress: onCancel },
          { text: action, onPress: submit },
        ]}
      />
      {hasFailed && <MessageBar message={failure} onDismiss={() => setFailed(false)} />}
    </>
  );
}

const Field = styled(TextInput, [
  theme.textStyles.body,
  {
    minHeight: 52,
    paddingHorizontal: 12,
    borderWidth: 2,
    borderRadius: 6,
    outlineStyle: 'solid',
    outlineWidth: 0,
    color: theme.colors.defaultTextColor,
  },
]);
