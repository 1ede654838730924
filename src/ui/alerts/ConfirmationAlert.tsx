/*
 * Asks for a typed name before a removal can go ahead. The outer component leaves visibility and
 * dismissal to the modal overlay; the inner one holds the typed text and compares it with the
 * wanted name. The result both enables the remove button and picks its colour. Neither button
 * hides the dialog: they call the caller, who then changes `isVisible`.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View, type ViewStyle } from 'react-native';
import { isIOS } from '@/platform/operatingSystem';
import { Touchable } from '../accessibility/Touchable';
import { ModalOverlay } from '../modal/ModalOverlay';
import { useTheme } from '../theme/ThemeProvider';
import { isNameConfirmed } from './isNameConfirmed';

interface ConfirmationAlertProps {
  isVisible: boolean;
  title: string;
  /**
   * Shown above the field and also read as the field's label, so it has to work as an instruction
   * by itself.
   */
  message: string;
  /** What the user has to type. */
  checkValue: string;
  /**
   * Called by the cancel button and when the overlay is dismissed, as by Android's back button.
   */
  onCancel: () => void;
  /**
   * Can be called only while the typed text matches.
   */
  onConfirm: () => void;
}

/** A dialog in the style of the phone's system that removes something once its name has been typed. */
export const ConfirmationAlert = ({ isVisible, ...question }: ConfirmationAlertProps) => (
  <ModalOverlay
    shouldUseModal
    visible={isVisible}
    onDismiss={question.onCancel}
    role="alertdialog"
    accessibilityLabel={question.title}
    style={styles.box}
  >
    <Question {...question} />
  </ModalOverlay>
);

/** The dialog's window takes it away when it closes, so each opening starts with an empty field. */
function Question({
  title,
  message,
  checkValue,
  onCancel,
  onConfirm,
}: Omit<ConfirmationAlertProps, 'isVisible'>) {
  const { colors } = useTheme();
  const [typed, setTyped] = useState('');
  // Worked out on each render instead of kept as state, so a `checkValue` that changes under an
  // open dialog counts at once: with "Kitchen" typed, a change to "Garage" disables the button
  // again.
  const isConfirmed = isNameConfirmed(typed, checkValue);
  const color = colors.defaultTextColor;
  return (
    <>
      <View style={styles.content}>
        <Text accessibilityRole="header" style={[styles.title, { color }]}>
          {title}
        </Text>
        <Text style={[styles.message, { color }]}>{message}</Text>
        <TextInput
          accessibilityLabel={message}
          value={typed}
          onChangeText={setTyped}
          autoCorrect={false}
          style={[styles.input, { color, backgroundColor: colors.registrationInputFieldColor }]}
        />
      </View>
      <View style={styles.buttons}>
        <Touchable onPress={onCancel} style={styles.button}>
          <Text style={[styles.buttonText, styles.cancel]}>Cancel</Text>
        </Touchable>
        <Touchable onPress={onConfirm} disabled={!isConfirmed} style={[styles.button, styles.last]}>
          <Text style={[styles.buttonText, isConfirmed ? styles.remove : styles.removeDisabled]}>Remove</Text>
        </Touchable>
      </View>
    </>
  );
}

const colors = StyleSheet.create({
  cancel: { color: '#0066cc' },
  remove: { color: 'rgba(255, 59, 48, 1.0)', fontWeight: 'bold' },
  removeDisabled: { color: 'rgba(255, 59, 48, 0.5)', fontWeight: 'bold' },
});

/**
 * Gives a colour only; each style that spreads it sets the width of the sides it wants drawn.
 */
const hairline: ViewStyle = { borderColor: 'rgba(128, 128, 128, 0.4)' };

const ios = StyleSheet.create({
  ...colors,
  box: { width: 270, borderRadius: 14, overflow: 'hidden' },
  content: { padding: 16 },
  title: { fontSize: 17, lineHeight: 22, fontWeight: '600', textAlign: 'center' },
  message: { fontSize: 13, lineHeight: 18, textAlign: 'center', marginTop: 2 },
  input: { ...hairline, borderWidth: 1, borderRadius: 6, fontSize: 15, padding: 6, marginTop: 16 },
  buttons: { ...hairline, flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth },
  button: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  last: { ...hairline, borderLeftWidth: StyleSheet.hairlineWidth },
  buttonText: { fontSize: 17 },
});

/**
 * Has the same keys as the iPhone's sheet, down to an empty `last`, because the components use
 * either one without asking which. A key added to one belongs in the other too.
 */
const android = StyleSheet.create({
  ...colors,
  box: { width: '85%', maxWidth: 420, borderRadius: 16 },
  content: { padding: 24, paddingBottom: 8 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '500' },
  message: { fontSize: 16, lineHeight: 22, marginTop: 12 },
  input: { ...hairline, borderBottomWidth: 2, fontSize: 16, padding: 8, marginTop: 12 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', padding: 8 },
  button: { minHeight: 48, paddingHorizontal: 16, justifyContent: 'center' },
  last: {},
  buttonText: { fontSize: 15 },
});

const styles = isIOS ? ios : android;
