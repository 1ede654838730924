/*
 * Puts the phone and the backup SDK into the state that follows a finished onboarding. Permissions
 * are granted first, then the SDK is authenticated, the categories are switched on one by one, and
 * last the setup is stored as complete.
 */
import { getSNCRToken } from '@/backup/getSNCRToken';
import type { Category } from '@/config/backupCategories';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { BackupSdk } from '@/platform/backupSdk';
import { PERMISSIONS } from '@/platform/permissions';
import { phone } from '@/platform/phone/phone';
import { BackupConfigPersistence } from '@/services/storage/backupConfigPersistence';
import { settled } from './settled';

/** After `startApp({ account })`: as the backup's onboarding leaves a user who allowed everything. */
export async function setUpBackup(
  categories: readonly Category[] = whiteLabelConfiguration.extrasBackupCategoriesEnabled,
): Promise<void> {
  // The permissions are grouped, so the groups are flattened into one list first.
  for (const permission of Object.values(PERMISSIONS).flatMap(Object.values)) {
    phone.setPermission(permission, 'granted');
  }
  phone.additionalPermissions.setAllFilesAccess(true);
  await settled(async () => {
    await BackupSdk.authenticate((await getSNCRToken()) ?? '');
    for (const category of categories) await BackupSdk.enableDataTypeForBackup(category, true);
    await BackupConfigPersistence.setBackupSetupComplete(true);
  });
}
