import { storageKeys } from '@/config/storageKeys';
import { deviceInfo } from '@/platform/deviceInfo';
import { getCarrier } from '@/services/carrier';
import { getValue } from '@/services/storage/storedValues';
import { SDKServerPersistence } from './SDKServerPersistence';

const build = () => ({
  platform: 'iOS',
  build_model: deviceInfo.getDeviceId(),
  build_release: deviceInfo.getSystemVersion(),
  client_package: deviceInfo.getBundleId(),
  client_version_code: Number.parseInt(deviceInfo.getBuildNumber(), 10),
  client_version_name: deviceInfo.getVersion(),
  library_version_code: 1,
  library_version_name: '0.1.0',
});

const subscriber = async () => ({
  line_number: (await getValue(storageKeys.lineNumber)) ?? '',
  tenant_code: (await getCarrier()).alertsGroupKey ?? '',
});

/**
 * How a new client describes itself to the SDK's server. The key is kept, in case the server refuses it.
 * @offered This app never registers as a client.
 */
export async function getClient({ appKey }: { appKey?: string }, clientId?: string) {
  if (!appKey || !clientId) return undefined;
  await SDKServerPersistence.setAppKey(appKey);
  return { client_id: clientId, ...build(), app_key: appKey, ...(await subscriber()) };
}

/** @offered This app never registers as a client. */
export const getClientForUpdate = async (deviceId?: string) => ({
  ...(deviceId && { device_id: deviceId }),
  ...build(),
  ...(await subscriber()),
});
