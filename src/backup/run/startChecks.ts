import { BackupSdk } from '@/platform/backupSdk';
import { battery } from '@/platform/battery';
import { isNetworkConnected, isWiFiConnected } from '@/services/helpers/connectivity';
import { ignore } from '@/services/helpers/ignore';
import { withTimeLimit } from '@/services/helpers/withTimeLimit';
import type { BackupPersistence } from '@/services/storage/backupConfigPersistence';
import { validateBackupPermissions } from '../permissions/validateBackupPermissions';
import { amountOf, getTotalCloudSize, getTotalUsageSize, isWaiting } from '../sdkEvents';
import { type Obstacle, showObstacle } from './startAlerts';

const isDeviceCharging = async (): Promise<boolean> => (await battery.getState()).isCharging;

/** The bytes that wait in the enabled categories; nothing while the SDK hasn't counted. */
export async function getTotalBackupSize(): Promise<number | undefined> {
  const records = await BackupSdk.getContentAvailableForBackup();
  if (!records?.length) return undefined;
  return records.filter(isWaiting).reduce((sum, { pendingSize }) => sum + amountOf(pendingSize), 0);
}

/** Nothing on the screen moves while this is asked, so a silent cloud is taken to have room: the run tells if not. */
export async function fitsInCloud(bytes: number): Promise<boolean> {
  const sizes = await withTimeLimit(Promise.all([getTotalCloudSize(), getTotalUsageSize()]));
  if (!sizes) return true;
  const [total, used] = sizes;
  return bytes <= amountOf(total) - amountOf(used);
}

async function unmetSetting(isChargingOnly: boolean, isWifiOnly: boolean): Promise<Obstacle | undefined> {
  if (isWifiOnly && !(await isWiFiConnected())) return 'wifi';
  return isChargingOnly && !(await isDeviceCharging()) ? 'charging' : undefined;
}

/** Permissions, network, Wi-Fi and charger, in this order; the first that is missing ends it with an alert. */
export function validateBackupSettings(
  isChargingOnly: boolean,
  isWifiOnly: boolean,
  onValidated: () => void | Promise<void>,
  onDismissed: () => void = ignore,
): Promise<void> {
  const findObstacle = async () =>
    (await isNetworkConnected()) ? await unmetSetting(isChargingOnly, isWifiOnly) : 'network';
  const goOn = () =>
    findObstacle().then(
      (obstacle) => (obstacle ? showObstacle(obstacle, onDismissed) : onValidated()),
      () => showObstacle('unexpected', onDismissed),
    );
  return validateBackupPermissions(goOn, onDismissed);
}

/** Whether the first backup may start without a word to the user (Android). */
export async function isEligibleForFirstBackup(persistence: BackupPersistence): Promise<boolean> {
  if (await unmetSetting(await persistence.isBackupInChargingOnly(), await BackupSdk.isBackupOnWifiOnly()))
    return false;
  // The app has that role only for a restore of messages.
  return !(await BackupSdk.isDefaultSMSApplication());
}
