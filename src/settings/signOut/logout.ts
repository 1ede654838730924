/*
 * Undoes the registration in a fixed order: first the SDKs, then caches and stored values, then
 * consent, tokens and the registration itself. The backup is ended before local data is cleared,
 * so a failure there leaves that data in place.
 */
import type { ApolloClient } from '@apollo/client';
import { BackupSdk } from '@/platform/backupSdk';
import { keyValueStore } from '@/platform/keyValueStore';
import { MalwareSDK } from '@/platform/malwareSdk';
import { MetricsCollection } from '@/platform/metricsCollection';
import { QuenbySdk } from '@/platform/metricsSdk';
import { isAndroid } from '@/platform/operatingSystem';
import { revokeTokens } from '@/services/account/revokeTokens';
import { unregister } from '@/services/client/unregister';
import { clearConsent, propogateNeededConsentInformationToNative } from '@/services/consent/consents';
import { unlessSilent } from './unlessSilent';

const ignore = () => undefined;

/** Takes the phone back to where it was before the registration. The first step that fails ends it. */
export async function logout(client: ApolloClient): Promise<void> {
  if (isAndroid) {
    if (await unlessSilent(QuenbySdk.isInitialized())) {
      // Neither call is awaited and both swallow their failures, so they can't stop the sign-out.
      MetricsCollection.disableBackgroundMonitoring().catch(ignore);
      MetricsCollection.disableMetricsCollection().catch(ignore);
    }
    await unlessSilent(MalwareSDK.deinit());
  }
  await unlessSilent(BackupSdk.logout());
  await unlessSilent(BackupSdk.deinitSDK());

  // Empties Apollo's cache without refetching the active queries, which resetStore would do.
  await client.clearStore();
  await keyValueStore.clear();
  if (isAndroid) BackupSdk.refreshStorageAndTimestampWidget().catch(ignore);
  await clearConsent();
  await propogateNeededConsentInformationToNative();
  await revokeTokens();
  // Comes last, so a failure above leaves the user registered.
  await unregister();
}
