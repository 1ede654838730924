/*
 * Draws a labelled text field with an optional error and character counter. The native field owns
 * its text: `defaultValue` only seeds it, and each change goes to `changeText` and then updates
 * the counter. The parent decides when there is an error; nothing is validated here.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, TextInput, View, type ViewStyle } from 'react-native';
import { Announced } from '../../accessibility/Announced';
import { unread } from '../../accessibility/unread';
import { useTheme } from '../../theme/ThemeProvider';
import { useColorsOnWhite } from '../../theme/useColorsOnWhite';
import { requiredMessage, TextInputError } from './TextInputError';

interface FormInputProps {
  label: string;
  placeholder?: string;
  /** The field keeps its own text from then on. */
  defaultValue?: string;
  /**
   * Gets the whole text after each change, not just the typed character.
   */
  changeText: (text: string) => void;
  editable?: boolean;
  onBlur?: () => void;
  error?: boolean;
  /**
   * Appears only while `error` is true; without it the required message is used.
   */
  errorMessage?: string;
  /**
   * Both caps the input and turns on the counter; when undefined, there is neither.
   */
  characterLimit?: number;
  /** The length of `defaultValue`, for the counter. */
  initialTextLength?: number;
  style?: StyleProp<ViewStyle>;
}

export function FormInput({
  label,
  placeholder,
  defaultValue,
  changeText,
  editable,
  onBlur,
  error,
  errorMessage = requiredMessage,
  characterLimit,
  initialTextLength = 0,
  style,
}: FormInputProps) {
  // The label and counter lie on the surrounding surface and take the theme's colours. The text
  // and placeholder lie on the field's fixed white and need the other palette.
  const { colors } = useTheme();
  const onWhite = useColorsOnWhite();
  // Only the first render reads `initialTextLength`. A default of "Anna" with a length of 4 and a
  // limit of 20 starts at 4/20, and typing one more letter gives 5/20.
  const [count, setCount] = useState(initialTextLength);
  return (
    <View style={style}>
      <Text {...unread} style={[styles.label, { color: colors.defaultTextInputTitleColor }]}>
        {label}
      </Text>
      <TextInput
        accessibilityLabel={label}
        placeholder={placeholder}
        placeholderTextColor={onWhite.placeholderTextColor}
        defaultValue={defaultValue}
        editable={editable}
        maxLength={characterLimit}
        onBlur={onBlur}
        onChangeText={(text) => {
          // The length counts UTF-16 units, so many emoji count as two or more.
          changeText(text);
          setCount(text.length);
        }}
        style={[
          styles.field,
          { color: onWhite.styledTextInputColor, borderColor: error ? colors.redErrorColor : '#cccccc' },
        ]}
      />
      <View style={[styles.notes, error && styles.spread]}>
        <Announced as={TextInputError} accessibilityRole="alert">
          {error && errorMessage}
        </Announced>
        {characterLimit !== undefined && (
          <Text style={[styles.counter, { color: colors.defaultTextColor }]}>
            {count}/{characterLimit}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 14, fontWeight: '500', lineHeight: 20, letterSpacing: 0.5 },
  field: {
    height: 44,
    marginTop: 7,
    padding: 8,
    borderWidth: 2,
    borderRadius: 8,
    backgroundColor: 'white',
    fontSize: 16,
  },
  notes: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 4 },
  spread: { justifyContent: 'space-between' },
  counter: { fontSize: 12, fontWeight: '400', lineHeight: 16, opacity: 0.87, textAlign: 'right' },
});
