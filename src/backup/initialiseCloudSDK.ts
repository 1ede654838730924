import { BackupSdk } from '@/platform/backupSdk';
import { consentsMissing } from '@/services/consent/consents';
import { getFeatures } from '@/services/features/features';

export async function mayUseBackup(): Promise<boolean> {
  const { synchronossFeature } = await getFeatures();
  return !(await consentsMissing()) && synchronossFeature !== null;
}

/** Starts or stops the SDK, so a later call undoes an earlier one when features or consents have changed. */
export async function initialiseCloudSDK(): Promise<void> {
  const isEnabled = await mayUseBackup();
  await (isEnabled ? BackupSdk.initSDK() : BackupSdk.deinitSDK());
  await BackupSdk.setSynchronossSDKEnable(isEnabled);
}
