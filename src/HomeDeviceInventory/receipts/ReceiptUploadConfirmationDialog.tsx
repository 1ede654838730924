/*
 * Asks the user to confirm a step, with two equal buttons below the question. It keeps no state:
 * the caller sets `isVisible` and has to clear it in both callbacks. Dismissing the dialog in
 * another way counts as Cancel.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { Callout } from '@/ui/text/typography';
import { ButtonText } from '../ui/StyledButton';

/** The same in every language. */
const cancel = 'Cancel';

interface DialogProps {
  isVisible: boolean;
  message: string;
  confirmButtonLabel: string;
  onCancel: () => void;
  onConfirm: () => void;
}

/**
 * The confirm button is disabled as soon as `isVisible` is false, so a further tap doesn't confirm
 * again if the dialog is still on screen for a moment.
 */
export const ReceiptUploadConfirmationDialog = ({
  isVisible,
  message,
  confirmButtonLabel,
  onCancel,
  onConfirm,
}: DialogProps) => (
  <ModalOverlay
    shouldUseModal
    visible={isVisible}
    onDismiss={onCancel}
    role="alertdialog"
    accessibilityLabel={message}
    style={styles.box}
  >
    <Callout style={styles.message}>{message}</Callout>
    <View style={styles.buttons}>
      <Touchable onPress={onCancel} style={styles.button}>
        <ButtonText variant="ghost">{cancel}</ButtonText>
      </Touchable>
      <Touchable onPress={onConfirm} disabled={!isVisible} style={styles.button}>
        <ButtonText variant="ghost">{confirmButtonLabel}</ButtonText>
      </Touchable>
    </View>
  </ModalOverlay>
);

/**
 * The width of 85% reaches the limit of 340 when the parent is 400 wide; beyond that the box stops
 * growing.
 */
const styles = StyleSheet.create({
  box: { width: '85%', maxWidth: 340, borderRadius: 16 },
  message: { fontWeight: '400', padding: 24, paddingBottom: 8, textAlign: 'center' },
  buttons: { flexDirection: 'row', padding: 8 },
  button: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
