import type { Category } from '@/config/backupCategories';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { isIOS } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import {
  type Permission,
  PermissionRequestEvent,
  Permissions,
  PermissionsDeniedEvent,
  PermissionsGrantedEvent,
} from '@/services/permissions/permissionEvents';
import { checkPermissionForCategory } from './categoryPermissions';

export const permissionScreenSource = 'Onboarding permission screen';

const ownNames: Partial<Record<Category, Permission>> = {
  CALL_LOG: Permissions.CALL_LOG,
  CONTACT: Permissions.CONTACT,
  MESSAGE: Permissions.MESSAGE,
};

const nameOf = (category: Category): Permission =>
  ownNames[category] ?? (isIOS ? Permissions.MEDIA : Permissions.STORAGE);

/** What Android's onboarding has got, and what it hasn't. */
export async function trackOnboardingPermissionAnalytics(): Promise<void> {
  const byName = new Map(
    whiteLabelConfiguration.extrasBackupCategoriesEnabled.map((one) => [nameOf(one), one]),
  );
  const isHeld = await Promise.all([...byName.values()].map(checkPermissionForCategory));
  const granted = [...byName.keys()].filter((_, index) => isHeld[index]);
  const denied = [...byName.keys()].filter((_, index) => !isHeld[index]);
  if (granted.length > 0) analytics.trackEvent(PermissionsGrantedEvent(permissionScreenSource, granted));
  if (denied.length > 0) analytics.trackEvent(PermissionsDeniedEvent(permissionScreenSource, denied));
}

const trackSelection = (result: string) => (category: Category) =>
  analytics.trackEvent(PermissionRequestEvent(nameOf(category), result, 'Onboarding category selection'));

export const trackPermissionGrantedAnalytic = trackSelection('Granted');
export const trackPermissionDeniedAnalytic = trackSelection('Denied');
export const trackPermissionCancelledAnalytic = trackSelection('Canceled');

export const trackSettingsPermission = (category: Category, isGranted: boolean) =>
  analytics.trackEvent(
    PermissionRequestEvent(
      nameOf(category),
      isGranted ? 'Granted' : 'Denied',
      'Backup home category selection',
    ),
  );
