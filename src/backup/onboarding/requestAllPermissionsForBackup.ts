/*
 * Asks Android for the phone permission and those of the tenant's categories in one request,
 * stores for the categories whether the backup may include them, and then moves the onboarding on.
 * Media categories hang on the access to all files: without it their setting is left alone here
 * and is switched on after the storage screen has called back. An answer without a single grant
 * ends the run at the settings alert, before anything is stored or opened.
 */
import { BackupMediaCategories, type Category } from '@/config/backupCategories';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { AdditionalPermissions } from '@/platform/additionalPermissions';
import { BackupSdk } from '@/platform/backupSdk';
import { ignore } from '@/services/helpers/ignore';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { isAndroidVersion13OrAbove } from '@/ui/modal/androidVersion';
import { isMediaCategory } from '../permissions/categories';
import { trackOnboardingPermissionAnalytics } from '../permissions/permissionAnalytics';
import { getPermissionType } from '../permissions/permissionTypes';
import { requestPermissions } from '../permissions/platformPermissions';
import { showEnablePermissionFromSettingsAlert } from '../permissions/settingsAlerts';

interface Onboarding {
  navigation: Pick<AppNavigation, 'navigate'>;
  newUser: boolean;
}

/** A returning user is offered a restore first. */
export const openAfterPermissions = ({ navigation, newUser }: Onboarding): void =>
  navigation.navigate(newUser ? 'QuickSetup' : 'RestoreOptionScreen');

/** Asks for all that Android's backup needs, switches on what was allowed, and goes on. */
export async function requestAllPermissionsForBackup(onboarding: Onboarding): Promise<void> {
  const categories = whiteLabelConfiguration.extrasBackupCategoriesEnabled;
  // The phone permission belongs to no category, so it is added by hand. Granted alone, it still
  // lets the run go on: `granted` then has one entry, and the categories of other types are passed
  // on with false.
  const outcomes = await requestPermissions(['Android_Phone', ...categories.map(getPermissionType)]);
  const granted = outcomes.filter(({ state }) => state === 'Granted').map(({ type }) => type);
  if (granted.length === 0) return showEnablePermissionFromSettingsAlert();
  // Settled rather than all, so that one category that can't be stored, or failed analytics,
  // doesn't keep the user from the next screen.
  await Promise.allSettled([
    ...categories.map((one) =>
      processAllFilesPermissionIfNeeded(one, granted.includes(getPermissionType(one))),
    ),
    trackOnboardingPermissionAnalytics(),
  ]);
  await checkMediaLocationPermissionIfRequired(onboarding);
}

/**
 * Without the access to all files a media category returns early, which leaves its stored setting
 * as it was instead of switching it off. Other categories are written either way, with false after
 * a refusal.
 */
async function processAllFilesPermissionIfNeeded(category: Category, isGranted: boolean): Promise<void> {
  if (isMediaCategory(category) && !(await AdditionalPermissions.isExternalStorageManager())) return;
  await BackupSdk.enableDataTypeForBackup(category, isGranted);
}

async function checkMediaLocationPermissionIfRequired(onboarding: Onboarding): Promise<void> {
  // The answers to these two questions are not looked at: what decides the way on is the access to
  // all files below.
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
    // The failure is swallowed before the navigation, since a rejected SDK call would otherwise
    // leave the user on the storage screen.
    await enableAllFilesPermissionIfNeeded().catch(ignore);
    openAfterPermissions(onboarding);
  }
  onboarding.navigation.navigate('ScopedStoragePermission', {
    onStoragePermissionUpdate: onStoragePermissionUpdated,
  });
}

async function enableAllFilesPermissionIfNeeded(): Promise<void> {
  // The callback carries no answer, so the access is read again here.
  if (!(await AdditionalPermissions.isExternalStorageManager())) return;
  await Promise.all(
    BackupMediaCategories.map((category) => BackupSdk.enableDataTypeForBackup(category, true)),
  );
}
