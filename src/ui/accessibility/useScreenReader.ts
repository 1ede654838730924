/*
 * Starts with false, takes the current state once the query answers, and then follows each change
 * until the component is unmounted.
 */
import { useEffect, useState } from 'react';
import { accessibility } from '@/platform/accessibility';
import { ignore } from '@/services/helpers/ignore';

/** Whether the screen reader is on. */
export function useScreenReader(): boolean {
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    void accessibility.isScreenReaderEnabled().then(setOn, ignore);
    return accessibility.onScreenReaderChanged(setOn);
  }, []);
  return isOn;
}
