import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { BackupSdk } from '@/platform/backupSdk';
import { ignore } from '@/services/helpers/ignore';

/** The SDK keeps the selection; nothing of an earlier one may be restored unasked. */
export function clearRestoreSelection(): void {
  for (const category of whiteLabelConfiguration.extrasRestoreCategoriesEnabled) {
    BackupSdk.enableDataTypeForRestore(category, false).catch(ignore);
  }
}
