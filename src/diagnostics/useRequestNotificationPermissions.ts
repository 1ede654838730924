import { useEffect } from 'react';
import { isAndroid } from '@/platform/operatingSystem';
import { useIsRegistered } from '@/services/appStore';
import { ignore } from '@/services/helpers/ignore';

/** Asks a registered user whether the app may show notices. An iPhone has asked while the user registered. */
export function useRequestNotificationPermissions(): void {
  const isRegistered = useIsRegistered();
  useEffect(() => {
    if (!isRegistered || !isAndroid) return;
    import('./notices/notificationPermission')
      .then(({ requestPermission }) => requestPermission())
      .catch(ignore);
  }, [isRegistered]);
}
