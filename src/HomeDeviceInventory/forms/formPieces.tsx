/*
 * Keeps the state of one mandatory text field and lays out the sheet around a device form. The
 * hook holds the typed text and whether the field has been checked, and derives from both whether
 * an error is due. The sheet puts its children above a cancel and a submit button and the failure
 * message below them; it keeps no state, so its caller decides when it is visible, busy or failed.
 */
import { type PropsWithChildren, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ErrorMessage } from '@/ui/inputs/sheetFields/ErrorMessage';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import { styled } from '@/ui/theme/styled';
import { StyledButton } from '../ui/StyledButton';
import { SheetHeading } from '../ui/texts';

/** A text that mustn't be blank. `input` goes into its `FormInput`. */
export function useRequiredText(initial: string) {
  // `initial` counts at the first render only; a later value gets in through `reset`.
  const [text, setText] = useState(initial);
  const [isChecked, setChecked] = useState(false);
  // Only the test trims: "  TV " passes and is handed out with its spaces.
  const isBlank = text.trim() === '';
  const check = () => setChecked(true);
  return {
    text,
    isBlank,
    /** Blank, although the user has been at it or has submitted. */
    isMissed: isChecked && isBlank,
    check,
    // Takes back the check too, so a field that is refilled with a blank text doesn't show an
    // error at once.
    reset(to: string) {
      setText(to);
      setChecked(false);
    },
    input: {
      defaultValue: text,
      onBlur: check,
      // Typing counts as a check, so emptying the field shows the error before it loses focus.
      changeText(typed: string) {
        setText(typed);
        check();
      },
    },
  };
}

interface FormSheetProps {
  isVisible: boolean;
  onDismiss: () => void;
  isBusy: boolean;
  cancel: { title: string; onPress: () => void };
  submit: { title: string; onPress: () => void; disabled?: boolean };
  failure: { header: string; isVisible: boolean };
}

const snapPoints = ['25%', 'content', '100%'] as const;

export function FormSheet({
  isVisible,
  onDismiss,
  isBusy,
  cancel,
  submit,
  failure,
  children,
}: PropsWithChildren<FormSheetProps>) {
  function dismiss() {
    onDismiss();
    Keyboard.dismiss();
  }
  return (
    <BottomSheetWrapper
      isVisible={isVisible}
      onDismiss={dismiss}
      snapPoints={snapPoints}
      label="Device Details"
    >
      <View style={styles.fields}>
        {children}
        <View style={styles.buttons}>
          <StyledButton {...cancel} variant="primaryMain" outline disabled={isBusy} style={styles.button} />
          <StyledButton
            {...submit}
            variant="primaryMain"
            loading={isBusy}
            disabled={isBusy || submit.disabled}
            style={styles.button}
          />
        </View>
      </View>
      <ErrorMessage {...failure} />
    </BottomSheetWrapper>
  );
}

export const FormTitle = styled(SheetHeading, {
  fontSize: 22,
  lineHeight: 28,
  fontWeight: 'bold',
  textAlign: 'center',
});

const styles = StyleSheet.create({
  fields: { paddingHorizontal: '5%', gap: 12 },
  buttons: { flexDirection: 'row', gap: 16 },
  button: { flex: 1, marginHorizontal: 0, marginVertical: 12 },
});
