/*
 * Tells a component whether the keyboard is showing, starting from the caller's assumption until
 * the platform reports a change.
 */
import { useEffect, useState } from 'react';
import { onKeyboardChange } from '@/platform/keyboard';

export function useKeyboard({ assumeKeyboardIsVisible }: { assumeKeyboardIsVisible: boolean }) {
  const [keyboardIsVisible, setVisible] = useState(assumeKeyboardIsVisible);
  useEffect(() => onKeyboardChange(setVisible), []);
  return { keyboardIsVisible };
}
