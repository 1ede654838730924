import { useEffect } from 'react';
import { genericInput } from './genericInput';

/** Any text, always valid. */
export const GenericInput = genericInput({
  textInputProps: { keyboardType: 'default', autoCapitalize: 'sentences' },
  defaultLabel: '',
  defaultPlaceholder: '',
  defaultValidate: () => true,
  defaultErrorMessage: '',
});

interface HiddenInputProps {
  onChangeValidationState?: (isValid: boolean) => void;
}

/** Holds the place of a field that isn't shown, so that the fields of sister forms line up. */
export function HiddenInput({ onChangeValidationState }: HiddenInputProps) {
  useEffect(() => onChangeValidationState?.(true), [onChangeValidationState]);
  return null;
}
