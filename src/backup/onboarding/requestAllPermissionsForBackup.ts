import { BackupMediaCategories, type Category } from '@/config/backupCategories';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { AdditionalPermissions } from '@/platform/additionalPermissions';
import { BackupSdk } from '@/platform/backupSdk';
import { PERMISSIONS, type Permission, type PermissionResult } from '@/platform/permissions';
import { ignore } from '@/services/helpers/ignore';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { isAndroidVersion13OrAbove } from '@/ui/modal/androidVersion';
import { isMediaCategory } from '../permissions/categories';
import {
  getPermissionStringForCategory,
  requestAllCategoriesPermission,
  showEnablePermissionFromSettingsAlert,
} from '../permissions/categoryPermissions';
import { trackOnboardingPermissionAnalytics } from '../permissions/permissionAnalytics';

interface Onboarding {
  navigation: Pick<AppNavigation, 'navigate'>;
  newUser: boolean;
}

/** A returning user is offered a restore first. */
export const openAfterPermissions = ({ navigation, newUser }: Onboarding): void =>
  navigation.navigate(newUser ? 'QuickSetup' : 'RestoreOptionScreen');

/** Asks for all that Android's backup needs, switches on what was allowed, and goes on. */
export async function requestAllPermissionsForBackup(onboarding: Onboarding): Promise<void> {
  const results = await requestAllCategoriesPermission();
  if (!Object.values(results).includes('granted')) return showEnablePermissionFromSettingsAlert();
  await Promise.allSettled([
    ...whiteLabelConfiguration.extrasBackupCategoriesEnabled.map((one) =>
      processAllFilesPermissionIfNeeded(one, results),
    ),
    trackOnboardingPermissionAnalytics(),
  ]);
  await checkMediaLocationPermissionIfRequired(onboarding);
}

async function processAllFilesPermissionIfNeeded(
  category: Category,
  results: Partial<Record<Permission, PermissionResult>>,
): Promise<void> {
  if (isMediaCategory(category) && !(await AdditionalPermissions.isExternalStorageManager())) return;
  // The contacts' list also holds the phone permission, which says nothing about them.
  const [deciding] =
    category === 'CONTACT' ? [PERMISSIONS.ANDROID.READ_CONTACTS] : getPermissionStringForCategory(category);
  await BackupSdk.enableDataTypeForBackup(
    category,
    deciding !== undefined && results[deciding] === 'granted',
  );
}

async function checkMediaLocationPermissionIfRequired(onboarding: Onboarding): Promise<void> {
  if (isAndroidVersion13OrAbove() && !(await AdditionalPermissions.hasGranularMediaPermission())) {
    await AdditionalPermissions.getGranularMediaPermission();
  }
  await AdditionalPermissions.accessMediaLocationPermission();
  if (await AdditionalPermissions.isExternalStorageManager()) return openAfterPermissions(onboarding);
  seekScopedStoragePermission(onboarding);
}

/** The onboarding goes on whether or not the access is given. */
function seekScopedStoragePermission(onboarding: Onboarding): void {
  async function onStoragePermissionUpdated(): Promise<void> {
    await enableAllFilesPermissionIfNeeded().catch(ignore);
    openAfterPermissions(onboarding);
  }
  onboarding.navigation.navigate('ScopedStoragePermission', {
    onStoragePermissionUpdate: onStoragePermissionUpdated,
  });
}

async function enableAllFilesPermissionIfNeeded(): Promise<void> {
  if (!(await AdditionalPermissions.isExternalStorageManager())) return;
  await Promise.all(
    BackupMediaCategories.map((category) => BackupSdk.enableDataTypeForBackup(category, true)),
  );
}
