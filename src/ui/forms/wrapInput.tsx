/*
 * Connects an input to the form around it. The form's context holds value, validity and error
 * display under the field's name; the input gets them as props and reports changes back through
 * `setField`.
 */
import { type ComponentType, useCallback, useContext, useEffect } from 'react';
import type { GenericInputProps } from '../inputs/genericInput';
import { FormContext } from './Form';

export interface FormFieldProps
  extends Pick<
    GenericInputProps,
    | 'testID'
    | 'label'
    | 'placeholder'
    | 'hintComponent'
    | 'editable'
    | 'errorMessage'
    | 'confirmPassword'
    | 'forceFocus'
    | 'onFocus'
  > {
  /** The form knows the field by it. */
  name: string;
  hint?: string;
  validation?: GenericInputProps['validate'];
  onFieldValueChanged?: (name: string, value: string) => void;
  /** What the field holds until somebody types. */
  defaultValue?: string;
  /** Shown in place of what the form holds. */
  value?: string;
}

/** Makes a field of the form around it out of an input. */
export function wrapInput(Input: ComponentType<GenericInputProps>): ComponentType<FormFieldProps> {
  // Each call makes a new component type, so call `wrapInput` outside of rendering, or the field
  // remounts and loses the focus.
  const Field = (props: FormFieldProps) => <FormField {...props} Input={Input} />;
  return Field;
}

function FormField({
  Input,
  name,
  hint,
  validation,
  onFieldValueChanged,
  defaultValue = '',
  value,
  editable,
  ...input
}: FormFieldProps & { Input: ComponentType<GenericInputProps> }) {
  const { fields, setField, onFieldMount, onFieldUnmount } = useContext(FormContext);
  const state = fields[name];

  // The clean-up takes the field out under the name it was mounted with, also when the name
  // changes.
  useEffect(() => {
    onFieldMount();
    return () => onFieldUnmount(name);
  }, [name, onFieldMount, onFieldUnmount]);

  // Keeps its identity between renders, so that an input can use it in an effect without running
  // that effect each time.
  const reportValidity = useCallback((valid: boolean) => setField(name, { valid }), [name, setField]);

  return (
    <Input
      {...input}
      value={value ?? state?.value ?? defaultValue}
      onChangeValue={(changed) => {
        // The error stays hidden from the first change until the form shows it again.
        onFieldValueChanged?.(name, changed);
        setField(name, { value: changed, showError: false });
      }}
      onChangeValidationState={reportValidity}
      showError={state?.showError ?? false}
      hintMessage={hint}
      validate={validation}
      fields={fields}
      editable={editable}
      disabled={editable === false}
    />
  );
}
