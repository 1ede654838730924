/*
 * Offers a call about coverage and claims to customers who are enrolled. For the others the same
 * dialog shows a waiting text and its Call button is disabled, so onCall isn't reached.
 */
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { CallIcon } from '../offer/icons';
import { type DialogProps, Notice, SupportDialog } from './SupportDialog';

/**
 * The three texts are looked up once, when the module loads.
 */
const title = localize('TITLE')('Coverage and Claims');
const invitation = localize('LABEL')('Have a question about your claim? Talk to a Care Specialist today.');
const waiting = localize('LABEL')('We are working on verifying your enrollment. Please check back soon.');

interface ContentProps {
  isEnrolled: boolean;
  onCall: () => void;
  onDismiss: () => void;
  dismissButtonTestID?: string;
  callButtonTestID?: string;
}

const Content = ({ isEnrolled, onCall, onDismiss, dismissButtonTestID, callButtonTestID }: ContentProps) => (
  <Notice
    title={title}
    text={isEnrolled ? invitation : waiting}
    onClose={onDismiss}
    closeTestID={dismissButtonTestID}
  >
    <DarkButton
      title={localize('BUTTON')('Call')}
      Icon={CallIcon}
      disabled={!isEnrolled}
      testID={callButtonTestID}
      onPress={() => {
        // The call is started first; onDismiss follows at once, without waiting for an outcome.
        onCall();
        onDismiss();
      }}
    />
  </Notice>
);

export const PolicySupportModal = ({ visible, ...content }: DialogProps & ContentProps) => (
  <SupportDialog visible={visible} onDismiss={content.onDismiss} label={title}>
    <Content {...content} />
  </SupportDialog>
);
