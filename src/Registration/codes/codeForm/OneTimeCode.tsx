/*
 * Shows a one-time code as a row of boxes, while the caller owns the text. Typing leaves through
 * `onCodeChange` and comes back as `code`, from which the digits, the highlighted box and the
 * caret position are worked out on each render. The one thing done outside rendering is to take
 * the focus back when the code has been emptied.
 */
import { useEffect, useId, useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputInstance,
  View,
  type ViewStyle,
} from 'react-native';
import { KeyboardBar } from '@/ui/inputs/field/KeyboardBar';

interface OneTimeCodeProps {
  code: string;
  /**
   * Gets the whole text so far, not the single digit that was typed.
   */
  onCodeChange: (code: string) => void;
  length?: number;
  digitSpacing?: number;
  fontSize?: number;
  digitBorderColor?: string;
  /** Of the box that the next digit goes to. */
  activeDigitBorderColor?: string;
  digitBackgroundColor?: string;
  digitHeight?: number;
  style?: StyleProp<ViewStyle>;
}

/** A box for each digit. An unseen field over all of them takes the typing, so that the system can fill it in. */
export function OneTimeCode({
  code,
  onCodeChange,
  length = 6,
  digitSpacing = 12,
  fontSize = 20,
  digitBorderColor = '#CCCCCC',
  activeDigitBorderColor = '#000000CC',
  digitBackgroundColor = '#FFFFFF',
  digitHeight = 50,
  style,
}: OneTimeCodeProps) {
  // Ties the field to its own keyboard bar; the id differs between instances, so two fields on
  // screen don't share one.
  const keyboardBarId = useId();
  const field = useRef<TextInputInstance>(null);
  // The effect depends on this flag and not on `code`, so it runs when the field turns empty or
  // filled, not on each digit.
  const isEmpty = code === '';

  // After a refused code the next one can be typed at once: as soon as the overlay has let go of the form.
  useEffect(() => {
    // The focus is asked for in the cleanup, which runs when a filled code becomes empty. A form
    // that opens empty registers no cleanup and so leaves the keyboard down. The cleanup also runs
    // on unmount, where the ref is null and nothing happens.
    if (!isEmpty) return () => queueMicrotask(() => field.current?.focus());
  }, [isEmpty]);

  return (
    <View style={style}>
      <View
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        style={[styles.row, { gap: digitSpacing }]}
      >
        {Array.from({ length }, (_, position) => {
          // With '123' and a length of 6, position 3 gets the active border and positions 3 to 5
          // stay blank. A full code has length 6, which no position equals, so no box is
          // highlighted.
          const id = `digit-${position}`;
          const borderColor = position === code.length ? activeDigitBorderColor : digitBorderColor;
          return (
            <View
              key={id}
              testID={`digit-container-${position}`}
              style={[
                styles.digit,
                { height: digitHeight, backgroundColor: digitBackgroundColor, borderColor },
              ]}
            >
              <Text testID={id} style={[styles.character, { fontSize }]}>
                {code[position]}
              </Text>
            </View>
          );
        })}
      </View>
      <TextInput
        ref={field}
        testID="code-input"
        accessibilityLabel="Text input field"
        accessibilityHint={`Enter your ${length} digit code`}
        value={code}
        onChangeText={(text) => {
          // Text that is too long is dropped whole, not cut: a seventh digit after '123456' leaves
          // the value as it was.
          if (text.length <= length) onCodeChange(text);
        }}
        selection={{ start: code.length, end: code.length }}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        inputAccessoryViewID={keyboardBarId}
        caretHidden
        selectionColor="transparent"
        underlineColorAndroid="transparent"
        style={styles.field}
      />
      <KeyboardBar id={keyboardBarId} />
    </View>
  );
}

/**
 * The boxes share the width through `flex: 1`, whatever the length. The field's own text is
 * transparent because the same digits are drawn in the boxes beneath.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  digit: { flex: 1, borderWidth: 2, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  character: { fontWeight: '500' },
  field: {
    ...StyleSheet.absoluteFill,
    color: 'transparent',
    backgroundColor: 'transparent',
    outlineColor: 'transparent',
  },
});
