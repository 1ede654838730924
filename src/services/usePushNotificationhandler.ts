import { useEffect } from 'react';
import { deviceInfo } from '@/platform/deviceInfo';
import { isAndroid } from '@/platform/operatingSystem';
import { pushMessaging, pushRegistration } from '@/platform/pushMessaging';
import { mixpanelAnalyticsTracker } from './analytics/mixpanelAnalyticsTracker';
import { storePromise } from './appStore';
import { getPlatformPushToken, saveApnsPushToken, uploadAPNSToken, uploadFCMToken } from './pushTokens';

/** Tells the gateway when the system gives this phone another push token. Mounted with the app. */
export function usePushNotificationhandler(): void {
  useEffect(() => (isAndroid ? followFcmToken() : followApnsToken()), []);
}

/** A new registration sends the token along, so only a registered install uploads one that changes. */
function followFcmToken(): () => void {
  const upload = async (token: string, isNews: (known?: string) => boolean) => {
    const { registration } = (await storePromise).getState();
    if (registration.registered && isNews(registration.appInstall.fcmToken)) await uploadFCMToken(token);
  };
  // It may have changed while the app wasn't running.
  void getPlatformPushToken().then(async ({ value }) => {
    if (value) await upload(value, (known) => known !== value);
  });
  return pushMessaging.onTokenRefresh((token) => void upload(token, () => true));
}

function followApnsToken(): () => void {
  const upload = async (token: string) => {
    saveApnsPushToken(token);
    await uploadAPNSToken(token);
    await mixpanelAnalyticsTracker.addPushDeviceToken();
  };
  const complain = async (error: Error) => {
    if (await deviceInfo.isEmulator()) return;
    console.error('Failed to register for APNS remote push:', error);
  };
  const registered = pushRegistration.addListener('register', (token) => void upload(token));
  const failed = pushRegistration.addListener('registrationError', (error) => void complain(error));
  return () => {
    registered.remove();
    failed.remove();
  };
}
