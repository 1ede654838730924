import { storageKeys as keys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import type { AppStore } from '../appStore';
import { begunEnding } from './ending';
import { nativeUpgrade } from './nativeUpgrade';
import type { AppInstallRecord, RegisteredUser } from './registrationState';
import { clearLocalStorage, registrationKeys } from './registrationStorage';
import { getSecureToken } from './secureTokens';
import { attempt } from './startSteps';

/**
 * Rejects when the storage can't be read: nobody is signed out because their registration is unknown. A take-over
 * is waited for, so that its user doesn't see the welcome screen first.
 */
export async function initializeRegistration(store: AppStore): Promise<void> {
  const ending = await begunEnding.read();
  if (ending) await (await import('./endRegistration')).finishEnding(ending);
  const stored = new Map(await keyValueStore.multiGet(registrationKeys));
  const text = (key: string) => stored.get(key) || undefined;
  const flag = (key: string) => stored.get(key) === 'true';
  let appInstall = readAppInstall(text, flag);
  if (appInstall && !(await hasTokens())) {
    appInstall = undefined;
    void clearLocalStorage();
  }
  store.dispatch({ type: 'REGISTRATION/INITIALIZE', appInstall, user: readUser(text, flag) });
  await attempt('take-over of an earlier registration', () => nativeUpgrade(store.dispatch));
}

/**
 * A phone that was set up from another one's backup has the registration without its tokens: nothing can be asked
 * of the gateway with it, so the user starts anew. Tokens that can't be read for now may still be there.
 */
async function hasTokens(): Promise<boolean> {
  const key = 'APP_REFRESH_TOKEN';
  const stored = await getSecureToken(key).catch(() => true);
  // Earlier versions of the app kept it in plain storage.
  return Boolean(stored || (await keyValueStore.getItem(key)));
}

type Text = (key: string) => string | undefined;
type Flag = (key: string) => boolean;

/** Its id and its tokens make a registration. Any other text that is lost comes with the next refresh. */
function readAppInstall(text: Text, flag: Flag): AppInstallRecord | undefined {
  const id = text(keys.appInstallId);
  if (!id) return undefined;

  const deviceId = text(keys.legacyDeviceId);
  const apiKey = text(keys.legacyApiKey);
  return {
    id,
    lineNumber: text(keys.lineNumber) ?? null,
    friendlyModelName: text(keys.friendlyModelName) ?? null,
    appBrandingKey: text(keys.appBrandingKey) ?? '',
    appBrandingName: text(keys.appBrandingName) ?? '',
    featureSetId: text(keys.featureSetId) ?? '',
    featureSetKey: text(keys.featureSetKey) ?? '',
    featureSetName: text(keys.featureSetName) ?? '',
    fcmToken: text(keys.fcmToken),
    apnsId: text(keys.apnsId),
    fcmTokenUploaded: flag(keys.fcmTokenUploaded),
    apnsTokenUploaded: flag(keys.apnsTokenUploaded),
    sdkInfo: deviceId && apiKey ? { deviceId, apiKey } : undefined,
  };
}

function readUser(text: Text, flag: Flag): RegisteredUser | undefined {
  const userId = text(keys.userId);
  const email = text(keys.userEmail);
  if (!userId && !email) return undefined;
  return {
    userId: userId ?? '',
    email: email ?? '',
    legacyIntercomIdentifier: text(keys.legacyIntercomIdentifier),
    verified: flag(keys.isVerified),
    whitelisted: flag(keys.isWhitelisted),
  };
}
