/*
 * Shows the result of sending diagnostics in one of two dialogs. Each is split into a shell, which
 * takes care of visibility, size and the label for screen readers, and a content part with the
 * message and the buttons. Both contents draw the close button and the message through the same
 * small piece. No state is kept here: a dialog goes away when the caller, told by a handler, turns
 * visible to false.
 */
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { Title3 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

const label = localize('LABEL');
const dismiss = localize('BUTTON')('Dismiss');

/**
 * Each message serves twice, as the visible text and as the label of its dialog, so the two can't
 * differ.
 */
const sent = label('Device diagnostics have been successfully sent to your tech support analyst.');
const failed = label('An error occured. Please check your network connection and try again.');

interface ContentProps {
  onDismiss: () => void;
  closeButtonTestID?: string;
  dismissButtonTestID?: string;
}

interface ErrorContentProps extends ContentProps {
  onRetryButtonPress: () => void;
  retryButtonTestID?: string;
}

/**
 * Only the shell needs visible, so it is taken out before the rest goes to the content. The
 * overlay, the close button and the Dismiss button share one handler.
 */
export const SendDiagnosticsSuccessModal = ({ visible, ...content }: ContentProps & { visible: boolean }) => (
  <ModalOverlay
    visible={visible}
    onDismiss={content.onDismiss}
    shouldUseModal
    role="dialog"
    accessibilityLabel={sent}
    style={styles.box}
  >
    <SendDiagnosticsSuccessModalContent {...content} />
  </ModalOverlay>
);

const SendDiagnosticsSuccessModalContent = (content: ContentProps) => (
  <>
    <Result {...content} text={sent} closeColor={useTheme().colors.chevronColor} />
    <DarkButton title={dismiss} onPress={content.onDismiss} testID={content.dismissButtonTestID} />
  </>
);

export const SendDiagnosticsErrorModal = ({
  visible,
  ...content
}: ErrorContentProps & { visible: boolean }) => (
  <ModalOverlay
    visible={visible}
    onDismiss={content.onDismiss}
    role="dialog"
    accessibilityLabel={failed}
    style={styles.box}
  >
    <SendDiagnosticsErrorModalContent {...content} />
  </ModalOverlay>
);

/**
 * Retrying doesn't call onDismiss. The dialog goes away because the presenter's state moves from
 * Error to Loading.
 */
const SendDiagnosticsErrorModalContent = (content: ErrorContentProps) => (
  <>
    <Result {...content} text={failed} closeColor={useTheme().colors.closeButtonColor} />
    <DarkButton
      title={localize('BUTTON')('Try Again')}
      onPress={content.onRetryButtonPress}
      testID={content.retryButtonTestID}
    />
    <DarkButton secondary title={dismiss} onPress={content.onDismiss} testID={content.dismissButtonTestID} />
  </>
);

/**
 * The contents spread all their props into this piece; the ones it doesn't name, such as
 * dismissButtonTestID, have no effect here.
 */
const Result = ({
  onDismiss,
  closeButtonTestID,
  text,
  closeColor,
}: ContentProps & { text: string; closeColor: string }) => (
  <>
    <CloseButton fill={closeColor} onPress={onDismiss} testID={closeButtonTestID} style={styles.close} />
    <Title3 style={styles.text}>{text}</Title3>
  </>
);

/**
 * On a parent 400 wide the box takes 360; from about 534 on it stays at 480.
 */
const styles = StyleSheet.create({
  box: { width: '90%', maxWidth: 480, padding: 16 },
  close: { alignSelf: 'flex-start' },
  text: { textAlign: 'center', marginVertical: 16 },
});
