/*
 * Lays out a full-page form: a close button at the end edge, then the caller's children, in one
 * scrolling column that makes room for the keyboard. It holds no form state, and leaves the
 * closing itself to onClosePress.
 */
import Cross from 'lucide-react-native/icons/x';
import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { lineIcon } from '@/ui/icons/icon';
import { useCoveredEdge } from '@/ui/screen/useCoveredEdge';
import { Body } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface FormPageProps {
  onClosePress: () => void;
  closeButtonTestID: string;
}

const close = localize('BUTTON')('Close');
const CloseIcon = lineIcon(Cross);

/** A form that takes the place of the header, too. */
export function FormPage({ onClosePress, closeButtonTestID, children }: PropsWithChildren<FormPageProps>) {
  const { backgroundColor, closeButtonColor } = useTheme().colors;
  // No header stands above this page, so it has to keep clear of the status bar by itself.
  const { top } = useSafeAreaInsets();
  // Because handled taps persist, a button reacts to the first press while the keyboard is open,
  // instead of that press merely hiding the keyboard. The bottom padding adds 8 to the covered
  // edge, so 34 covered gives 42.
  return (
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1, paddingTop: top, backgroundColor }}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.form, { paddingBottom: 8 + useCoveredEdge() }]}
      >
        <Touchable testID={closeButtonTestID} onPress={onClosePress} style={styles.close}>
          <Body>{close}</Body>
          <CloseIcon width={32} height={32} fill={closeButtonColor} />
        </Touchable>
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  form: { gap: 8, paddingHorizontal: 20, paddingTop: 8 },
  close: { alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 48 },
});
