import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { Title3 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

const label = localize('LABEL');
const dismiss = localize('BUTTON')('Dismiss');

interface ModalProps {
  visible: boolean;
  onDismiss: () => void;
  closeButtonTestID?: string;
  dismissButtonTestID?: string;
}

export const SendDiagnosticsSuccessModal = (modal: ModalProps) => (
  <ResultModal
    {...modal}
    shouldUseModal
    text={label('Device diagnostics have been successfully sent to your tech support analyst.')}
    closeColor={useTheme().colors.chevronColor}
  >
    <DarkButton title={dismiss} onPress={modal.onDismiss} testID={modal.dismissButtonTestID} />
  </ResultModal>
);

export const SendDiagnosticsErrorModal = (
  modal: ModalProps & { onRetryButtonPress: () => void; retryButtonTestID?: string },
) => (
  <ResultModal
    {...modal}
    text={label('An error occured. Please check your network connection and try again.')}
    closeColor={useTheme().colors.black}
  >
    <DarkButton
      title={localize('BUTTON')('Try Again')}
      onPress={modal.onRetryButtonPress}
      testID={modal.retryButtonTestID}
    />
    <DarkButton secondary title={dismiss} onPress={modal.onDismiss} testID={modal.dismissButtonTestID} />
  </ResultModal>
);

const ResultModal = ({
  visible,
  onDismiss,
  closeButtonTestID,
  text,
  closeColor,
  shouldUseModal,
  children,
}: PropsWithChildren<ModalProps & { text: string; closeColor: string; shouldUseModal?: boolean }>) => (
  <ModalOverlay
    visible={visible}
    onDismiss={onDismiss}
    shouldUseModal={shouldUseModal}
    role="dialog"
    accessibilityLabel={text}
    style={styles.box}
  >
    <CloseButton fill={closeColor} onPress={onDismiss} testID={closeButtonTestID} style={styles.close} />
    <Title3 style={styles.text}>{text}</Title3>
    {children}
  </ModalOverlay>
);

const styles = StyleSheet.create({
  box: { width: '90%', maxWidth: 480, padding: 16 },
  close: { alignSelf: 'flex-start' },
  text: { textAlign: 'center', marginVertical: 16 },
});
