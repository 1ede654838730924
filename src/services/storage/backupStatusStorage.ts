import { storageKeys } from '@/config/storageKeys';
import { getValue, storeValue } from './storedValues';

/** What decides whether the backup is advertised. */
export const BackupStatusStorage = {
  /** The second visit of the tools screen is the only one for it. */
  getShowAdStatusFromAsyncStorage: async (): Promise<boolean> =>
    (await getValue(storageKeys.backupAdShown)) !== 'false' &&
    (await getValue(storageKeys.toolsVisitCount)) === '2',
  /** False bars the advertisement for good. */
  setShowAdStatusToAsyncStorage: (isShown: boolean) => storeValue(storageKeys.backupAdShown, String(isShown)),
  async setVisitCount(): Promise<void> {
    const visits = Number(await getValue(storageKeys.toolsVisitCount)) || 0;
    await storeValue(storageKeys.toolsVisitCount, String(visits + 1));
  },
};

export const useBackupStorageStatus = () => BackupStatusStorage;
