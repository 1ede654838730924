import { useEffect } from 'react';
import { hardwareBack } from '@/platform/hardwareBack';

/** Android's back button does nothing while the screen is in the stack, also under later steps of the sign-up. */
export function useLastingBackBlock(): void {
  useEffect(() => {
    const listener = hardwareBack.addListener(() => true);
    return () => listener.remove();
  }, []);
}
