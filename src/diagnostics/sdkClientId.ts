import { storageKeys } from '@/config/storageKeys';
import { QuenbySdk } from '@/platform/metricsSdk';
import { clientPromise } from '@/services/client/client';
import { nativePreferences } from '@/services/storage/nativePreferences';
import { getValue } from '@/services/storage/storedValues';
import { UpdateSdkServerClientId } from './metrics/metrics.graphql';

const isSentKey = 'CLIENT_ID_SENT_TO_SERVER_CORE';

/** Lets support find this install's metrics. Resolves with whether the gateway knows the id, now or from before. */
export async function sendClientIdToServerCore(): Promise<boolean> {
  const sdkServerClientId = await QuenbySdk.getClientId();
  if (await nativePreferences.getBool(isSentKey)) return true;
  if (!sdkServerClientId) return false;
  const installId = await getValue(storageKeys.appInstallId);
  const { data } = await (await clientPromise).mutate({
    mutation: UpdateSdkServerClientId,
    variables: { input: { sdkServerClientId } },
    context: { realm: 'appInstall' },
  });
  // The registration may have ended meanwhile.
  const isSameInstall = installId === (await getValue(storageKeys.appInstallId));
  if (!data?.updateSdkServerClientId?.success || !isSameInstall) return false;
  await nativePreferences.setBool(isSentKey, true);
  return true;
}

/** The next registration is another install, of which the gateway knows no id yet. */
export const forgetSentClientId = (): Promise<void> => nativePreferences.removeObject(isSentKey);
