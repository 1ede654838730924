/*
 * Lays a full-screen modal with a title, a close button and a Save button around whatever form it
 * is given. It keeps no state: both buttons only call back, and the modal goes away when the
 * parent sets `isVisible` to false.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { SubmitButton } from '@/ui/forms/buttons';
import { Form } from '@/ui/forms/Form';
import { FlexContainer } from '@/ui/forms/RegistrationFormStyles';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface EditInfoModalProps {
  isVisible: boolean;
  title: string;
  /**
   * Rendered inside this modal's own `Form`, along with the Save button.
   */
  inputForm: ReactNode;
  /**
   * Pressing Save doesn't close the modal, so the parent can refuse and leave it open, as
   * `ConfirmOnboardingAddress` does when parts are missing.
   */
  onPressSave: () => void;
  /**
   * Reached only through the close button; what becomes of unsaved input is up to the parent.
   */
  onPressClose: () => void;
}

/** Covers the screen while one thing on it is changed. The back button doesn't close it. */
export function EditInfoModal({
  isVisible,
  title,
  inputForm,
  onPressSave,
  onPressClose,
}: EditInfoModalProps) {
  const { colors } = useTheme();
  // The modal covers the whole screen, so its content has to be kept clear of the notch and the
  // home indicator by padding.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Modal visible={isVisible} animationType="slide" onRequestClose={() => undefined}>
      <Form>
        <KeyboardAvoidingView
          behavior={isIOS ? 'padding' : 'height'}
          style={{
            flex: 1,
            paddingTop: top,
            paddingBottom: bottom,
            backgroundColor: colors.bottomSheetColor,
          }}
        >
          <FlexContainer>
            <CloseButton onPress={onPressClose} style={styles.close} />
            <Text accessibilityRole="header" style={[styles.title, { color: colors.defaultTextColor }]}>
              {title}
            </Text>
            {inputForm}
          </FlexContainer>
          <View style={styles.bottom}>
            <SubmitButton title={localize('BUTTON')('Save')} onPress={onPressSave} />
          </View>
        </KeyboardAvoidingView>
      </Form>
    </Modal>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end' },
  title: { fontSize: 20, fontWeight: '500', marginVertical: 16 },
  bottom: { paddingHorizontal: 24, paddingBottom: 12 },
});
