import { useEffect, useState } from 'react';
import { accessibility } from '@/platform/accessibility';

/** Whether the screen reader is on. */
export function useScreenReader(): boolean {
  const [isOn, setOn] = useState(false);
  useEffect(() => {
    accessibility.isScreenReaderEnabled().then(setOn);
    return accessibility.onScreenReaderChanged(setOn);
  }, []);
  return isOn;
}
