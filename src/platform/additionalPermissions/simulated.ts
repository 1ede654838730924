/*
 * Answers from simulated grants: the media methods go through the ordinary permissions, the two
 * special accesses through their own status.
 */
import { openSettingsPage } from '../phone/otherApps';
import { standIn } from '../phone/standIn';
import type { AdditionalPermissionsModule } from '.';
import { mediaPermissions } from './mediaPermissions';
import { allFilesAccess, usageAccess } from './simulatedAccess';

export const AdditionalPermissions: AdditionalPermissionsModule = standIn('RNAdditionalPermissions', {
  ...mediaPermissions,
  hasUsageAccessPermission: usageAccess.isHeld,
  isExternalStorageManager: allFilesAccess.isHeld,
  launchManageAllFilePermissionSettings() {
    // Comes before the page opens; an access already granted stays granted, any other becomes
    // denied.
    allFilesAccess.offer();
    openSettingsPage();
  },
});

/** As the user does in the phone's settings. */
export const controls = { setUsageAccess: usageAccess.set, setAllFilesAccess: allFilesAccess.set };
