import { useEffect } from 'react';
import { storePromise, useAppSelector } from '@/services/appStore';
import { ignore } from '@/services/helpers/ignore';
import { uploadAPNSToken, uploadFCMToken } from '@/services/pushTokens';
import type { RegistrationState } from '@/services/registration/registrationState';
import { determineNextScreen, goToFallbackScreen } from './determineNextScreen';

/** Draws nothing: the splash screen stands until the first screen is decided. */
export function InitialScreen() {
  // Whoever leads here while a decision is under way wants a new one.
  const request = useAppSelector(({ navigation }) => navigation);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each request asks anew
  useEffect(() => {
    storePromise.then((store) => uploadPushTokensIfNeeded(store.getState().registration)).catch(ignore);
    determineNextScreen().catch(goToFallbackScreen);
  }, [request]);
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
