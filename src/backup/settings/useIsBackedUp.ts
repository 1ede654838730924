import { useCallback } from 'react';
import type { Category } from '@/config/backupCategories';
import { BackupSdk } from '@/platform/backupSdk';
import { useAnswer } from '@/services/helpers/useAnswer';

/** Whether the backup takes in a category, and the way to change that. */
export function useIsBackedUp(category: Category): [boolean, (isWanted: boolean) => Promise<void>] {
  const ask = useCallback(() => BackupSdk.isDataTypeEnabledForBackup(category), [category]);
  const [isBackedUp, setBackedUp] = useAnswer(ask, false);
  async function change(isWanted: boolean): Promise<void> {
    await BackupSdk.enableDataTypeForBackup(category, isWanted);
    setBackedUp(isWanted);
  }
  return [isBackedUp, change];
}
