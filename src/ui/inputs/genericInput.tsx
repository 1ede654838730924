import { type ComponentType, useEffect, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { BottomText } from './field/BottomText';
import { ThemedTextInput, type ThemedTextInputProps } from './field/ThemedTextInput';
import type { FormFields } from './formFieldState';
import { useSteadyCaret } from './useSteadyCaret';

type Validate = (value: string, fields?: FormFields, confirmPassword?: boolean | string) => boolean;
type Convert = (text: string) => string;

/** What the line under a field may tell. */
export interface HintProps {
  /** Only while the error shows. */
  errorMessage?: string;
  hintMessage?: string;
  value?: string;
  fields?: FormFields;
  /** Whether the field has the keyboard. */
  focused?: boolean;
}

/** What is handed on to the field as it is. */
type FieldProps = Pick<
  ThemedTextInputProps,
  | 'disabled'
  | 'disableLabel'
  | 'editable'
  | 'encrypt'
  | 'forceFocus'
  | 'isInputSecured'
  | 'onLayout'
  | 'onSubmitEditing'
  | 'returnKeyType'
  | 'showClearIcon'
  | 'testID'
>;

export interface GenericInputProps extends FieldProps, Pick<TextInputProps, 'onFocus' | 'onBlur'> {
  value?: string;
  onChangeValue: (value: string) => void;
  onChangeValidationState?: (isValid: boolean) => void;
  label?: string;
  placeholder?: string;
  validate?: Validate;
  format?: Convert;
  parse?: Convert;
  /** The input never decides by itself to show an error. */
  showError?: boolean;
  errorMessage?: string;
  hintMessage?: string;
  hintComponent?: ComponentType<HintProps>;
  /** The fields of the form around it, on which the validity may depend. */
  fields?: FormFields;
  confirmPassword?: boolean | string;
  iOSTextContentType?: TextInputProps['textContentType'];
}

export interface GenericInputConfig {
  /** Settings of the field that no property of the input sets. */
  textInputProps: Omit<
    ThemedTextInputProps,
    keyof GenericInputProps | 'children' | 'hasError' | 'inFocus' | 'onChangeText' | 'textContentType'
  >;
  defaultLabel?: string;
  defaultPlaceholder?: string;
  defaultValidate: Validate;
  /** From the stored value to the shown text. */
  defaultFormat?: Convert;
  /** From the typed text to the stored value. */
  defaultParse?: Convert;
  defaultErrorMessage?: string;
  defaultHintComponent?: ComponentType<HintProps>;
}

const unchanged: Convert = (text) => text;

/** Makes a kind of input: a titled field with its rule, and a line of help or error text. */
export function genericInput(config: GenericInputConfig): ComponentType<GenericInputProps> {
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each kind, while modules load
  const Input = (props: GenericInputProps) => <ConfiguredInput {...props} config={config} />;
  return Input;
}

function ConfiguredInput({
  config,
  value,
  onChangeValue,
  onChangeValidationState,
  label = config.defaultLabel,
  placeholder = config.defaultPlaceholder,
  validate = config.defaultValidate,
  format = config.defaultFormat ?? unchanged,
  parse = config.defaultParse ?? unchanged,
  showError = false,
  errorMessage = config.defaultErrorMessage,
  hintMessage,
  hintComponent: Hint = config.defaultHintComponent ?? BottomText,
  fields,
  confirmPassword,
  iOSTextContentType,
  onFocus,
  onBlur,
  ...field
}: GenericInputProps & { config: GenericInputConfig }) {
  const [focused, setFocused] = useState(false);
  const isValid = value === undefined ? undefined : validate(value, fields, confirmPassword);
  // biome-ignore lint/correctness/useExhaustiveDependencies: forms expect a verdict on each new value
  useEffect(() => {
    if (isValid !== undefined) onChangeValidationState?.(isValid);
  }, [value, isValid, onChangeValidationState]);

  const change = (changed: string) => {
    onChangeValue(changed);
    if (value === undefined) onChangeValidationState?.(validate(changed));
  };
  const grouped = useSteadyCaret(value ?? '', { format, parse }, change);
  const typing = format === unchanged ? { onChangeText: (text: string) => change(parse(text)) } : grouped;
  const shownError = showError ? errorMessage : undefined;
  return (
    <ThemedTextInput
      {...config.textInputProps}
      {...field}
      label={label}
      placeholder={placeholder}
      value={value ? format(value) : ''}
      {...typing}
      hasError={showError}
      errorMessage={shownError}
      inFocus={field.forceFocus}
      textContentType={iOSTextContentType}
      onFocus={(event) => {
        setFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setFocused(false);
        onBlur?.(event);
      }}
    >
      <Hint
        errorMessage={shownError}
        hintMessage={hintMessage}
        value={value}
        fields={fields}
        focused={focused}
      />
    </ThemedTextInput>
  );
}
