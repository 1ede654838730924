/*
 * Follows the keyboard's upper edge through its show and hide events, and works out from it the
 * overlap with a given lower edge.
 */
import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent } from 'react-native';
import { isIOS } from '@/platform/operatingSystem';

/** How much the keyboard covers of something that ends `bottom` points below the window's upper edge. */
export function useKeyboardOverlap(bottom: number): number {
  // Infinity stands for no keyboard: the difference is then minus infinity, and the result 0.
  const [keyboardTop, setKeyboardTop] = useState(Number.POSITIVE_INFINITY);
  useEffect(() => {
    const show = ({ endCoordinates }: KeyboardEvent) => setKeyboardTop(endCoordinates.screenY);
    const hide = () => setKeyboardTop(Number.POSITIVE_INFINITY);
    // iOS tells before the keyboard moves, so the layout can move along; Android tells only
    // afterwards.
    const listeners = [
      Keyboard.addListener(isIOS ? 'keyboardWillShow' : 'keyboardDidShow', show),
      Keyboard.addListener(isIOS ? 'keyboardWillHide' : 'keyboardDidHide', hide),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  // A bottom of 800 and a keyboard top of 500 give 300; something that ends above the keyboard
  // gives 0, not a negative padding.
  return Math.max(bottom - keyboardTop, 0);
}
