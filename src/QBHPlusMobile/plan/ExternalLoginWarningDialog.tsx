/*
 * Shows the warning that a page will ask for a different login, with a button for each answer. It
 * keeps no state of its own: the caller says when it is visible and is told the answer through the
 * callbacks. The texts are made once, when the module loads, with the account name of the white
 * label configuration filled in.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { Dialog } from '@/ui/modal/Dialog';
import { Body } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

const { accountName } = whiteLabelConfiguration;
const title = localize('TITLE')('Just a heads up…');
const body = localize('LABEL')(
  'You will be asked to enter your policyholder login. This is different than your {{accountName}} login.',
  { accountName },
);
const cancel = localize('BUTTON')('Cancel');
const ok = localize('BUTTON')('Ok');

interface ExternalLoginWarningDialogProps {
  visible: boolean;
  /**
   * Nothing here changes visible, so the caller has to take the dialog down after Ok as well as
   * after Cancel.
   */
  onConfirm: () => void;
  /** Also called by a tap outside and by the back button. */
  onCancel: () => void;
}

export function ExternalLoginWarningDialog({
  visible,
  onConfirm,
  onCancel,
}: ExternalLoginWarningDialogProps) {
  const { darkGray } = useTheme().colors;
  return (
    <Dialog
      visible={visible}
      title={title}
      onDismiss={onCancel}
      actions={[
        { text: cancel, onPress: onCancel },
        { text: ok, onPress: onConfirm },
      ]}
    >
      <Body style={{ color: darkGray }}>{body}</Body>
    </Dialog>
  );
}
