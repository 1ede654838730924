import { useState } from 'react';
import { defaultValidation } from './imei';

/**
 * When a field for an IMEI shows its error: at once when a complete number is wrong, otherwise only after the user
 * has left the field.
 */
export function useEagerError(value = '', isValid = defaultValidation) {
  const [isFocused, setFocused] = useState(false);
  const isFinished = value.length === 15 || (!isFocused && value.length > 0);
  return {
    showError: isFinished && !isValid(value),
    focus: { onFocus: () => setFocused(true), onBlur: () => setFocused(false) },
  };
}
