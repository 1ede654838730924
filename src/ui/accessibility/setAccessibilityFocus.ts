import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';
import { accessibility } from '@/platform/accessibility';

/** Moves the screen reader to an element, if it is drawn by then. */
export function setAccessibilityFocus(element: RefObject<HostInstance | null> | undefined, delay = 0): void {
  if (!element?.current) return;
  setTimeout(() => accessibility.focus(element), delay);
}
