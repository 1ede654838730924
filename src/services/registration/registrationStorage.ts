import { storageKeys as keys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { mixpanelAnalyticsTracker } from '../analytics/mixpanelAnalyticsTracker';
import { makeQueue } from '../helpers/queue';
import { nativePreferences } from '../storage/nativePreferences';
import type { RegisterAppInstall } from './registrationActions';
import type { AppInstallRecord } from './registrationState';
import { removeSecureToken, tokenKeys } from './secureTokens';

/** Storage work of the registration: a clean-up that still runs can't remove what a newer registration stores. */
export const inTurn = makeQueue();

/** Null removes a value, undefined leaves the stored one. */
type Values = Record<string, string | boolean | null | undefined>;

async function store(values: Values): Promise<void> {
  const written: [string, string][] = [];
  const removed: string[] = [];
  for (const [key, value] of Object.entries(values)) {
    if (value === null) removed.push(key);
    else if (value !== undefined) written.push([key, String(value)]);
  }
  await Promise.all([
    keyValueStore.multiSet(written),
    removed.length > 0 ? keyValueStore.multiRemove(removed) : undefined,
  ]);
}

const isStored = async (appInstallId: string) =>
  (await keyValueStore.getItem(keys.appInstallId)) === appInstallId;

/** Whether this install is still the registered one: another, or none, may have come while the caller waited. */
export const isRegistered = (appInstallId: string): Promise<boolean> => inTurn(() => isStored(appInstallId));

/** Adds to a stored registration; what comes after its end is dropped. */
export const updateStored = (appInstallId: string, values: Values): Promise<void> =>
  inTurn(async () => {
    if (await isStored(appInstallId)) await store(values);
  });

/** What the gateway may change on a registered install. */
export const refreshedValues = (
  install: Omit<AppInstallRecord, 'id' | 'fcmTokenUploaded' | 'apnsTokenUploaded'>,
): Values => ({
  [keys.lineNumber]: install.lineNumber,
  [keys.friendlyModelName]: install.friendlyModelName ?? undefined,
  [keys.appBrandingKey]: install.appBrandingKey,
  [keys.appBrandingName]: install.appBrandingName,
  [keys.featureSetId]: install.featureSetId,
  [keys.featureSetKey]: install.featureSetKey,
  [keys.featureSetName]: install.featureSetName,
});

export const storeAppInstall = (action: RegisterAppInstall): Promise<unknown> =>
  inTurn(() =>
    Promise.all([
      store({
        [keys.appInstallId]: action.id,
        // What is left undone of the last one's end must not hit this registration at the next start.
        [keys.begunEnding]: null,
        ...refreshedValues(action),
        [keys.fcmToken]: action.fcmToken,
        [keys.apnsId]: action.apnsId,
        [keys.fcmTokenUploaded]: action.fcmTokenUploaded,
        [keys.apnsTokenUploaded]: action.apnsTokenUploaded,
        [keys.legacyApiKey]: action.sdkInfo?.apiKey,
        [keys.legacyDeviceId]: action.sdkInfo?.deviceId,
        [keys.mixpanelDistinctId]: action.analyticsId,
      }),
      nativePreferences.setString(keys.appInstallId, action.id),
      nativePreferences.setString(keys.appBrandingKey, action.appBrandingKey),
    ]),
  );

/** Gives the app's native part what it tells the crash reporter; false while there is no registration. */
export const storeForNativePart = (): Promise<boolean> =>
  inTurn(async () => {
    const id = await keyValueStore.getItem(keys.appInstallId);
    const brandingKey = await keyValueStore.getItem(keys.appBrandingKey);
    if (!id || !brandingKey) return false;
    await nativePreferences.setString(keys.appInstallId, id);
    await nativePreferences.setString(keys.appBrandingKey, brandingKey);
    return true;
  });

/** The texts and flags of a stored registration. */
export const registrationKeys = [
  keys.appInstallId,
  keys.lineNumber,
  keys.friendlyModelName,
  keys.appBrandingKey,
  keys.appBrandingName,
  keys.userId,
  keys.userEmail,
  keys.legacyIntercomIdentifier,
  keys.legacyApiKey,
  keys.legacyDeviceId,
  keys.fcmToken,
  keys.apnsId,
  keys.fcmTokenUploaded,
  keys.apnsTokenUploaded,
  keys.featureSetId,
  keys.featureSetKey,
  keys.featureSetName,
  keys.isVerified,
  keys.isWhitelisted,
];

/** Removes the stored registration. Call it while the action that takes it back is being dispatched. */
export function clearStoredInstall(): Promise<void> {
  const tokens = Promise.allSettled(tokenKeys.map(removeSecureToken));
  return inTurn(async () => {
    // First: if the app is ended in between, the next start finds a registration without them and removes the rest.
    await tokens;
    await Promise.all([
      // Earlier versions kept the tokens here, and a "VERIFICATION".
      keyValueStore.multiRemove([...registrationKeys, ...tokenKeys, 'VERIFICATION']),
      nativePreferences.removeObject(keys.appInstallId),
      nativePreferences.removeObject(keys.appBrandingKey),
    ]);
  });
}

/** The same for a registration that ends with its user. */
export async function clearLocalStorage(): Promise<void> {
  await Promise.allSettled([clearStoredInstall(), forgetAnalyticsIdentity()]);
}

/** The opt-out may store the identity again. A registration that came meanwhile keeps its own. */
async function forgetAnalyticsIdentity(): Promise<void> {
  await mixpanelAnalyticsTracker.optOutTracking();
  await inTurn(async () => {
    if (!(await keyValueStore.getItem(keys.appInstallId)))
      await keyValueStore.removeItem(keys.mixpanelDistinctId);
  });
}
