/*
 * Offers a call to the carrier's customer care. The overlay, the close button and the Call button
 * share one onDismiss, so the owner has a single place to hide the dialog.
 */
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { CallIcon } from '../offer/icons';
import { type DialogProps, Notice, SupportDialog } from './SupportDialog';

interface ContentProps {
  carrierName: string;
  onCall: () => void;
  onDismiss: () => void;
}

/**
 * Used for both the heading and the dialog's label, so the two stay alike.
 */
const titleFor = (carrierName: string) => localize('TITLE')('{{carrierName}} Customer Care', { carrierName });

const Content = ({ carrierName, onCall, onDismiss }: ContentProps) => (
  <Notice
    title={titleFor(carrierName)}
    text={localize('LABEL')('Have a question about your account or bill? Give customer care a call today.')}
    onClose={onDismiss}
    closeTestID="carrier-support-modal-dismiss-button"
  >
    <DarkButton
      title={localize('BUTTON')('Call')}
      Icon={CallIcon}
      testID="carrier-support-modal-call-button"
      onPress={() => {
        // The call is started first and its outcome isn't awaited, so the dialog closes right
        // after.
        onCall();
        onDismiss();
      }}
    />
  </Notice>
);

export const CarrierSupportModal = ({ visible, ...content }: DialogProps & ContentProps) => (
  <SupportDialog visible={visible} onDismiss={content.onDismiss} label={titleFor(content.carrierName)}>
    <Content {...content} />
  </SupportDialog>
);
