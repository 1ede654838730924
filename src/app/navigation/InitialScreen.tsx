import { useEffect } from 'react';
import { storePromise } from '@/services/appStore';
import { ignore } from '@/services/helpers/ignore';
import { uploadAPNSToken, uploadFCMToken } from '@/services/pushTokens';
import type { RegistrationState } from '@/services/registration/registrationState';
import { determineNextScreen, goToFallbackScreen } from './determineNextScreen';

/** Draws nothing: the splash screen stands until the first screen is decided. */
export function InitialScreen() {
  useEffect(() => {
    storePromise.then((store) => uploadPushTokensIfNeeded(store.getState().registration)).catch(ignore);
    determineNextScreen().catch(goToFallbackScreen);
  }, []);
  return null;
}

async function uploadPushTokensIfNeeded(registration: RegistrationState): Promise<void> {
  if (!registration.registered) return;
  const { fcmToken, fcmTokenUploaded, apnsId, apnsTokenUploaded } = registration.appInstall;
  await Promise.all([
    fcmToken && !fcmTokenUploaded ? uploadFCMToken(fcmToken) : undefined,
    apnsId && !apnsTokenUploaded ? uploadAPNSToken(apnsId) : undefined,
  ]);
}
