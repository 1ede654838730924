/*
 * Draws a labelled text field with optional buttons to clear the text and to show or hide it. The
 * text belongs to the caller and changes through `onChangeText`, while whether a hidden text shows
 * is kept here in `isVisible`. With a screen reader on, the placeholder is not given to the field
 * but drawn over it as a separate text that the reader skips. Props not named here go straight to
 * the `TextInput`.
 */
import { type ReactNode, useEffect, useId, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { unread } from '../../accessibility/unread';
import { useScreenReader } from '../../accessibility/useScreenReader';
import { CloseButton } from '../../buttons/CloseButton';
import { SubheadEmphasized } from '../../text/typography';
import { useTheme } from '../../theme/ThemeProvider';
import { cursorColors } from './cursorColors';
import { KeyboardBar } from './KeyboardBar';
import { EncryptionToggleButton, VisibilityToggleButton } from './ToggleButtons';
import { useErrorFocus } from './useErrorFocus';

/**
 * What the widget sets after spreading these props wins. A caller's own `secureTextEntry` or
 * `accessibilityLabel` therefore has no effect: hiding is asked for with `isPasswordInput` or
 * `isEncryptData`.
 */
export interface ThemedTextInputProps extends Omit<TextInputProps, 'style'> {
  label?: string;
  disableLabel?: boolean;
  /**
   * Not drawn here: it goes into the accessibility hint and to `useErrorFocus`. To be seen, it has
   * to come in as a child, for example.
   */
  errorMessage?: string;
  /**
   * Colours the label and the border, and goes before `inFocus` in both.
   */
  hasError?: boolean;
  /** Draws the focused look, whichever field has the keyboard. */
  inFocus?: boolean;
  /** Takes the keyboard when it turns true. */
  forceFocus?: boolean;
  /** Draws the text in the disabled colour; `editable` decides whether it can change. */
  disabled?: boolean;
  lineHeight?: number;
  /**
   * Left out of the style while undefined, so that the usual least height of 42 stays.
   */
  minTextInputHeight?: number;
  maxTextInputHeight?: number;
  /** Hides the text until the user asks to see it. */
  isPasswordInput?: boolean;
  /** As `isPasswordInput`, and tells `encrypt` whether the text shows. */
  isEncryptData?: boolean;
  /**
   * Gets the visibility that the press leads to, true when the text is about to show. It is called
   * only with `isEncryptData`.
   */
  encrypt?: (isVisible: boolean) => void;
  /** Shows a hidden text when it turns true. */
  isInputSecured?: boolean;
  /**
   * The button appears only while there is text. It calls `onChangeText` with an empty string, and
   * the field empties when the caller passes that back.
   */
  showClearIcon?: boolean;
  /** Of the whole widget. */
  style?: StyleProp<ViewStyle>;
  /** Drawn below the field. */
  children?: ReactNode;
}

export function ThemedTextInput({
  label = '',
  disableLabel,
  errorMessage = '',
  hasError = false,
  inFocus,
  forceFocus,
  disabled,
  lineHeight,
  minTextInputHeight,
  maxTextInputHeight,
  isPasswordInput,
  isEncryptData,
  encrypt,
  isInputSecured,
  showClearIcon,
  style,
  children,
  value,
  placeholder,
  ...field
}: ThemedTextInputProps) {
  const { colors, textStyles } = useTheme();
  const [isVisible, setVisible] = useState(false);
  const isScreenReaderOn = useScreenReader();
  const input = useRef<TextInputInstance>(null);
  // Links the field to its own `KeyboardBar`, which serves a single field, so each widget needs an
  // id of its own.
  const keyboardBarId = useId();
  useErrorFocus(input, errorMessage, isScreenReaderOn);

  // Acts on a change only: to take the keyboard a second time, `forceFocus` has to turn false and
  // then true again.
  useEffect(() => {
    if (forceFocus) input.current?.focus();
  }, [forceFocus]);
  // Works in one direction: turning false does not hide the text again, which is left to the
  // toggle button. `encrypt` is not called on this way.
  useEffect(() => {
    if (isInputSecured) setVisible(true);
  }, [isInputSecured]);

  const toggle = () => {
    if (isEncryptData) encrypt?.(!isVisible);
    setVisible(!isVisible);
  };
  // Either a button component or a falsy value, and it also decides whether the text can be hidden
  // at all. When both props are set, `isEncryptData` wins.
  const ToggleButton = isEncryptData ? EncryptionToggleButton : isPasswordInput && VisibilityToggleButton;
  // The buttons float over the field, so the text is given room on the right: 48 for one button
  // and 80 for two. The difference of 32 is the clear button's 24 and the gap of 8.
  const canClear = showClearIcon && !!value;

  return (
    <View style={style}>
      {!disableLabel && (
        <SubheadEmphasized
          {...unread}
          style={{
            color: hasError
              ? colors.textInputLabelErrorColor
              : inFocus
                ? colors.defaultTextColor
                : colors.defaultTextInputTitleColor,
          }}
        >
          {label}
        </SubheadEmphasized>
      )}
      <View>
        <TextInput
          {...field}
          {...cursorColors(colors.textInputCursorColor)}
          accessibilityLabel={localize('LABEL')('{{label}} textfield.', { label })}
          accessibilityHint={localize('LABEL')('{{errorMessage}} Double tap to edit.', { errorMessage })}
          ref={input}
          value={value}
          placeholder={isScreenReaderOn ? undefined : placeholder}
          placeholderTextColor={colors.placeholderTextColor}
          inputAccessoryViewID={keyboardBarId}
          secureTextEntry={ToggleButton ? !isVisible : undefined}
          style={[
            styles.field,
            textStyles.body,
            disableLabel && styles.untitled,
            field.multiline && styles.multiline,
            (ToggleButton || canClear) && { paddingRight: ToggleButton && canClear ? 80 : 48 },
            {
              borderColor: hasError
                ? colors.textInputErrorColor
                : inFocus
                  ? colors.focusedBorderColor
                  : colors.disabledBorderColor,
              backgroundColor: colors.registrationInputFieldColor,
              color: disabled ? colors.disableButtonTextColor : colors.defaultTextColor,
              maxHeight: maxTextInputHeight,
            },
            lineHeight !== undefined && { lineHeight },
            minTextInputHeight !== undefined && { minHeight: minTextInputHeight },
          ]}
        />
        {isScreenReaderOn && value === '' && (
          <SubheadEmphasized
            aria-hidden
            importantForAccessibility="no"
            style={[
              textStyles.body,
              styles.placeholder,
              field.multiline && styles.atTop,
              { color: colors.placeholderTextColor },
            ]}
          >
            {placeholder}
          </SubheadEmphasized>
        )}
        <View style={styles.buttons}>
          {canClear && (
            <CloseButton
              width={24}
              height={24}
              fill={colors.chevronColor}
              onPress={() => field.onChangeText?.('')}
            />
          )}
          {ToggleButton && <ToggleButton isVisible={isVisible} onPress={toggle} />}
        </View>
      </View>
      <KeyboardBar id={keyboardBarId} />
      {children}
    </View>
  );
}

/**
 * The field's styles are merged in order, so the padding for the buttons replaces the 20 of
 * `multiline`. `box-none` lets a tap between the buttons through to the field, and `none` does the
 * same for the drawn placeholder.
 */
const styles = StyleSheet.create({
  field: {
    width: '100%',
    minHeight: 42,
    marginVertical: 8,
    paddingVertical: 4,
    paddingLeft: 16,
    borderWidth: 1,
    borderRadius: 8,
  },
  untitled: { marginVertical: isAndroid ? 4 : 6 },
  multiline: { paddingVertical: 12, paddingRight: 20, verticalAlign: 'top' },
  placeholder: {
    position: 'absolute',
    paddingLeft: 18,
    paddingVertical: 10,
    marginVertical: 8,
    pointerEvents: 'none',
  },
  atTop: { paddingVertical: 13 },
  buttons: {
    position: 'absolute',
    right: 8,
    top: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    pointerEvents: 'box-none',
  },
});
