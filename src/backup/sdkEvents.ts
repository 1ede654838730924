import type { Category } from '@/config/backupCategories';
import {
  type Amount,
  addBackupSdkListener,
  BackupSdk,
  type BackupSdkEvents,
  type SizeRecord,
} from '@/platform/backupSdk';
import { isAndroid } from '@/platform/operatingSystem';

type Listener<Name extends keyof BackupSdkEvents> = (payload: BackupSdkEvents[Name]) => void;

const on =
  <Name extends keyof BackupSdkEvents>(name: Name) =>
  (listener: Listener<Name>) =>
    addBackupSdkListener(name, listener);

const onAndroid =
  <Name extends keyof BackupSdkEvents>(name: Name) =>
  (listener: Listener<Name>) =>
    isAndroid ? addBackupSdkListener(name, listener) : undefined;

export const addBackupListener = on('BackupEvent');
export const addRestoreListener = on('RestoreEvent');
export const addAuthListener = on('AuthEvent');
export const addSizeEventListener = on('SizeEvent');
export const addFetchStorageListener = on('StorageEvent');
export const addFetchMediaListener = on('RecentMediaEvent');
/** On both systems, despite its name. */
export const addAndroidRestoreEligibilityListener = on('RestoreEligibilityEvent');
export const addAndroidRestoreContentListener = onAndroid('RestoreContentEvent');
export const addAndroidNotificationActionListener = onAndroid('BackupNotificationActionEvent');
export const addAndroidBackupWidgetDeepLinkEventHandler = onAndroid('BackupWidgetDeeplinkEvent');

export const fetchStorage = () => BackupSdk.fetchStorage();
export const getTotalCloudSize = () => BackupSdk.getTotalCloudSize();
export const getTotalUsageSize = () => BackupSdk.getTotalUsageSize();
export const getUsageForDataType = (category: Category) => BackupSdk.getUsageForDataType(category);

/** A size or a count of the SDK as a number. It may come as text; "-1", an empty one and none mean 0. */
export const amountOf = (amount: Amount | null | undefined): number => Math.max(0, Number(amount) || 0);

export interface CloudUsage {
  used: number;
  total: number;
}

/** Nothing while the SDK doesn't know the cloud's size, which it tells as a negative one. */
export const usageOf = (used: Amount, total: Amount): CloudUsage | undefined =>
  Number(total) < 0 ? undefined : { used: Math.trunc(amountOf(used)), total: Math.trunc(amountOf(total)) };

/** Whether a selected category has something that isn't backed up. */
export const isWaiting = ({ enabled, pendingCount }: SizeRecord): boolean =>
  enabled && amountOf(pendingCount) > 0;
