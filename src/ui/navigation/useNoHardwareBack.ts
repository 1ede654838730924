import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { hardwareBack } from '@/platform/hardwareBack';

/** Android's back button does nothing while the screen is in front. */
export function useNoHardwareBack(): void {
  useFocusEffect(
    useCallback(() => {
      const listener = hardwareBack.addListener(() => true);
      return () => listener.remove();
    }, []),
  );
}
