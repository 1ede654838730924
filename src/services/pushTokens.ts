import { PushTokenService } from '@/config/schemaEnums';
import { storageKeys } from '@/config/storageKeys';
import { LegacyUpgradeInfo } from '@/platform/legacyUpgradeInfo';
import { isAndroid } from '@/platform/operatingSystem';
import { pushMessaging } from '@/platform/pushMessaging';
import { type AppStore, storePromise } from './appStore';
import { clientPromise } from './client/client';
import { ignore } from './helpers/ignore';
import { withTimeLimit } from './helpers/withTimeLimit';
import { UPDATE_PUSH_TOKEN_MUTATION } from './pushTokens.graphql';
import type { RegistrationState } from './registration/registrationState';
import { getValue, storeValue } from './storage/storedValues';

export interface PushTokens {
  apnsId?: string;
  fcmId?: string;
}

export interface PlatformPushToken {
  value?: string;
  asTokensObject: PushTokens;
}

/** A phone without the push service has no token, and works without one. */
const getFcmToken = async () => (await withTimeLimit(pushMessaging.getToken()).catch(ignore)) || undefined;
const getApnsToken = async () => (await getValue(storageKeys.APNS_PUSH_TOKEN_KEY)) || undefined;

export async function getPushTokens(): Promise<PushTokens> {
  const [apnsId, fcmId] = await Promise.all([getApnsToken(), getFcmToken()]);
  return { apnsId, fcmId };
}

/** iOS hands its token over only now and then, so the last one is kept. */
export function saveApnsPushToken(token: string): void {
  storeValue(storageKeys.APNS_PUSH_TOKEN_KEY, token).catch(ignore);
}

/** The token under which the gateway reaches this phone. */
export async function getPlatformPushToken(): Promise<PlatformPushToken> {
  const value = isAndroid ? await getFcmToken() : await getApnsToken();
  return { value, asTokensObject: isAndroid ? { fcmId: value } : { apnsId: value } };
}

export const uploadAPNSToken = (token: string) => uploadToken(token, PushTokenService.APNS);
export const uploadFCMToken = (token: string) => uploadToken(token, PushTokenService.FCM);

/** Resolves once the upload has started; the registration state tells later whether the gateway took it. */
async function uploadToken(token: string, tokenType: PushTokenService): Promise<void> {
  const store = await storePromise;
  sendToken(store, token, tokenType).catch(ignore);
}

async function sendToken(store: AppStore, token: string, tokenType: PushTokenService): Promise<void> {
  const legacyApiKey = await getAPIKey(store.getState().registration);
  const client = await clientPromise;
  const { data } = await client.mutate({
    mutation: UPDATE_PUSH_TOKEN_MUTATION,
    variables: { input: { token, tokenType, legacyApiKey } },
    context: { realm: 'appInstall' },
    fetchPolicy: 'no-cache',
  });
  if (data?.updatePushToken?.success) {
    store.dispatch({ type: 'REGISTRATION/UPLOAD_PUSH_TOKEN', uploadedPushTokenType: tokenType, token });
  } else {
    console.error(`Failed to update server with push token: ${tokenType} refused`);
  }
}

/** The key under which the previous generation's servers know this phone. */
async function getAPIKey(registration: RegistrationState): Promise<string | undefined> {
  if (!registration.registered) return undefined;
  return registration.appInstall.sdkInfo?.apiKey ?? ((await LegacyUpgradeInfo.legacyApiKey()) || undefined);
}
