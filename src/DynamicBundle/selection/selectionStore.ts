import { storageKeys } from '@/config/storageKeys';
import { storePromise } from '@/services/appStore';
import { clientPromise } from '@/services/client/client';
import { getFeatures } from '@/services/features/features';
import { isListOf, isRecord, isString, parseJson } from '@/services/helpers/json';
import { getValue, storeValue } from '@/services/storage/storedValues';
import { SAVE_SELECTED_SERVICES, UPDATE_BACKUP_LIMIT } from './selection.graphql';

/** The keys that the gateway keeps; null when there are none. */
export async function getServiceSelections(): Promise<readonly string[] | null> {
  const keys = (await getFeatures()).dynamicBundleFeature?.selectedServices;
  return keys?.length ? keys : null;
}

/** Most installs with service bundles have no signed-in user, and the gateway takes nothing without a token. */
async function sender() {
  const { registration } = (await storePromise).getState();
  const realm = registration.registered && registration.level === 'user' ? 'user' : 'appInstall';
  return { client: await clientPromise, context: { realm } as const };
}

/** Says whether the gateway has kept them; it never fails. */
export async function saveServiceSelections(keys: readonly string[]): Promise<boolean> {
  try {
    const { client, context } = await sender();
    const variables = { input: { rawData: keys.join(',') } };
    const { data } = await client.mutate({ mutation: SAVE_SELECTED_SERVICES, variables, context });
    return data?.saveSelectedDynamicBundlingServices?.rawData !== undefined;
  } catch {
    return false;
  }
}

export async function updateBackupLimit(backupLimit: number): Promise<void> {
  const { client, context } = await sender();
  await client.mutate({ mutation: UPDATE_BACKUP_LIMIT, variables: { input: { backupLimit } }, context });
}

export const clearLocalServiceSelections = (): Promise<void> => storeValue(storageKeys.dynamicBundle, null);

/** What an earlier version of the app kept on the phone. A record that can't be read is dropped. */
export async function getLocalServiceSelections(): Promise<string[] | null | undefined> {
  const record = await getValue(storageKeys.dynamicBundle);
  if (record === null) return null;
  const stored = parseJson(record, isRecord, null);
  const services = stored?.selectedServices;
  if (stored && (services === null || services === undefined || isListOf(isString)(services)))
    return services;
  await clearLocalServiceSelections();
  return null;
}
