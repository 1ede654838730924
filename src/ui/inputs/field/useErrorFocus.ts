import { type RefObject, useEffect } from 'react';
import type { HostInstance } from 'react-native';
import { isAndroid } from '@/platform/operatingSystem';
import { announceHintForAccessibility } from '../../accessibility/announcements';
import { setAccessibilityFocus } from '../../accessibility/setAccessibilityFocus';

/** Of the errors that appear together, the first takes the reader. */
let isTaken = false;

/** Takes the screen reader to a field whose error appears. */
export function useErrorFocus(
  element: RefObject<HostInstance | null>,
  errorMessage: string,
  isScreenReaderOn: boolean,
): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: an error that stands already moves nothing
  useEffect(() => {
    if (!errorMessage || !isScreenReaderOn || isTaken) return;
    isTaken = true;
    queueMicrotask(() => {
      isTaken = false;
    });
    if (isAndroid) {
      setAccessibilityFocus(element);
      return;
    }
    const timer = setTimeout(async () => {
      await announceHintForAccessibility();
      setAccessibilityFocus(element);
    }, 200);
    return () => clearTimeout(timer);
  }, [errorMessage]);
}
