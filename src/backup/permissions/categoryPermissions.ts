import type { Category } from '@/config/backupCategories';
import { longName } from '@/config/nativeTenantValues';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { AdditionalPermissions } from '@/platform/additionalPermissions';
import { startApplicationSettingsDetailedInfoActivity } from '@/platform/androidSettings';
import { isAndroid } from '@/platform/operatingSystem';
import { PERMISSIONS, type Permission, permissions } from '@/platform/permissions';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';
import { androidPermissionsOf, isFirstHeld } from './androidLayer';
import { isMediaCategory } from './categories';
import { getPermissionType } from './permissionTypes';

const { ANDROID } = PERMISSIONS;

/** Android's permissions for a category's row; the first stands for all. */
export function getPermissionStringForCategory(category: Category): Permission[] {
  if (category === 'CALL_LOG') return [ANDROID.READ_CALL_LOG, ANDROID.WRITE_CALL_LOG];
  if (category !== 'CONTACT') return androidPermissionsOf(getPermissionType(category));
  return [ANDROID.GET_ACCOUNTS, ANDROID.READ_PHONE_STATE, ANDROID.READ_CONTACTS, ANDROID.WRITE_CONTACTS];
}

/** Files count as allowed only with the access to all of them. */
export const checkPermissionForCategory = (category: Category): Promise<boolean> =>
  isAndroid && isMediaCategory(category)
    ? AdditionalPermissions.isExternalStorageManager()
    : isFirstHeld(getPermissionStringForCategory(category));

/** "blocked": Android will not ask again. */
export async function requestPermissionForCategory(category: Category) {
  const wanted = getPermissionStringForCategory(category);
  return wanted[0] && (await permissions.requestMultiple(wanted))[wanted[0]];
}

export function requestAllCategoriesPermission() {
  const ofCategories = whiteLabelConfiguration.extrasBackupCategoriesEnabled.flatMap(
    getPermissionStringForCategory,
  );
  return permissions.requestMultiple([...new Set([ANDROID.READ_PHONE_STATE, ...ofCategories])]);
}

export function showEnablePermissionFromSettingsAlert(): void {
  const label = localize('LABEL');
  const button = localize('BUTTON');
  const steps = label(
    "{{appName}} requires permissions to back up your data. Give permissions from the Permissions screen—here's how: \n\n1. Tap Settings\n2. Tap Permissions\n",
    { appName: longName },
  );
  const lastStep = whiteLabelConfiguration.extrasBackupCategoriesEnabled.includes('MESSAGE')
    ? label('3. Enable Contacts, Message/SMS, Storage and Phone permissions')
    : label('3. Enable Contacts, Storage and Phone permissions');
  showBlockingAlert(
    localize('TITLE')('Permissions Required'),
    steps + lastStep,
    { text: button('CLOSE') },
    { text: button('SETTINGS'), style: 'cancel', onPress: startApplicationSettingsDetailedInfoActivity },
  );
}
