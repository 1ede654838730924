import { nativePreferences as preferences } from '@/services/storage/nativePreferences';
import { SecureKeyValueStorage } from '@/services/storage/secureKeyValueStorage';

const secret = (key: string) => ({
  get: () => SecureKeyValueStorage.getString(key, 'default'),
  set: (value: string) => SecureKeyValueStorage.setString(key, value, 'default'),
  remove: () => SecureKeyValueStorage.removeObject(key, 'default'),
});

const apiKey = secret('sdk-server-api-key');
const appKey = secret('sdk-server-app-key');
const deactivatedKeys = secret('deactivated_keys');

const keys = {
  isRegistered: 'client-registered',
  group: 'sdk-server-group',
  isDeactivated: 'client-deactivated',
  clientId: 'sdk-server-client-id',
};

const looksLikeAppKey = (key?: string | null): key is string => /\w/.test(key ?? '');

/** What the phone knows as a client of the device-metrics SDK's server. */
export const SDKServerPersistence = {
  async setRegistrationResponse({ api_key, group }: { api_key: string; group?: string }): Promise<void> {
    await apiKey.set(api_key);
    await preferences.setBool(keys.isRegistered, true);
    if (group) await preferences.setString(keys.group, group);
  },
  isRegistered: async () => Boolean((await apiKey.get()) && (await preferences.getBool(keys.isRegistered))),
  getApiKey: apiKey.get,
  removeApiKey: apiKey.remove,
  getGroup: () => preferences.getString(keys.group),
  setAppKey: appKey.set,
  getAppKey: appKey.get,
  setClientId: (id: string) => preferences.setString(keys.clientId, id),
  getClientId: () => preferences.getString(keys.clientId),

  isValidAppKey: async (key?: string | null) =>
    looksLikeAppKey(key) && !(await deactivatedKeys.get())?.split(',').includes(key),

  /** The server has refused this key: it stays refused for good, and the registration is dropped. */
  async setDeactivated(key?: string | null): Promise<void> {
    if (looksLikeAppKey(key)) {
      const earlier = await deactivatedKeys.get();
      await deactivatedKeys.set(earlier?.trim() ? `${earlier},${key}` : key);
    }
    await preferences.setBool(keys.isDeactivated, true);
    await apiKey.remove();
    await appKey.remove();
    for (const name of [keys.group, keys.clientId, keys.isRegistered]) await preferences.removeObject(name);
  },
  unsetDeactivated: () => preferences.setBool(keys.isDeactivated, false),
};
