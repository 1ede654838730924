/*
 * Tells the customer that a claim can be filed in the app and offers to start one.
 * ClaimsViaSupportModal gives the dialog's onDismiss to the close button, and runs it for the
 * start button after the start itself.
 */
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { type DialogProps, Notice, SupportDialog } from './SupportDialog';

/**
 * Serves as the heading and as the dialog's accessibility label.
 */
const title = localize('TITLE')('You are about to start filing a claim');

interface ClaimStart {
  whitelabelName: string;
  onStartButtonPress: () => void;
}

interface ContentProps extends ClaimStart {
  onCloseButtonPress: () => void;
  /**
   * ClaimsViaSupportModal passes neither test ID, so both are undefined there.
   */
  closeButtonTestID?: string;
  startButtonTestID?: string;
}

const ClaimsViaSupportContentView = ({ whitelabelName, ...buttons }: ContentProps) => (
  <Notice
    title={title}
    text={localize('LABEL')('You can file a claim for your device within the {{whitelabelName}} app.', {
      whitelabelName,
    })}
    onClose={buttons.onCloseButtonPress}
    closeTestID={buttons.closeButtonTestID}
  >
    <DarkButton
      title={localize('BUTTON')('Start My Claim')}
      testID={buttons.startButtonTestID}
      onPress={buttons.onStartButtonPress}
    />
  </Notice>
);

export const ClaimsViaSupportModal = ({
  whitelabelName,
  onStartButtonPress,
  ...dialog
}: DialogProps & ClaimStart) => (
  <SupportDialog {...dialog} label={title}>
    <ClaimsViaSupportContentView
      whitelabelName={whitelabelName}
      onCloseButtonPress={dialog.onDismiss}
      onStartButtonPress={() => {
        // Starting comes before closing: an error thrown here would skip the dismissal.
        onStartButtonPress();
        dialog.onDismiss();
      }}
    />
  </SupportDialog>
);
