/*
 * Answers for a kind of permission, whatever the platform, whether it is held, and requests it. On
 * Android a kind is translated to a category, whose permission stands for it; on an iPhone it
 * leads to a pair of functions for checking and requesting. `ensurePermission` checks first, so a
 * permission that is already held leads to no request.
 */
import type { Category } from '@/config/backupCategories';
import { isAndroid } from '@/platform/operatingSystem';
import { PermissionType } from './categories';
import {
  checkPermissionForCategory,
  requestPermissionForCategory,
  showEnablePermissionFromSettingsAlert,
} from './categoryPermissions';
import {
  checkBackgroundRefreshPermission,
  checkContactPermission,
  checkMediaPermission,
  requestContactPermission,
  requestMediaPermission,
} from './iosChecks';

/**
 * One category speaks for its kind, as photos do for media. Background refresh has no entry, so
 * its check is false on Android.
 */
const onAndroid: Partial<Record<PermissionType, Category>> = {
  [PermissionType.Contact]: 'CONTACT',
  [PermissionType.Media]: 'PHOTO',
  [PermissionType.Message]: 'MESSAGE',
  [PermissionType.CallLog]: 'CALL_LOG',
  [PermissionType.Documents]: 'DOCUMENT',
  [PermissionType.Music]: 'MUSIC',
};

/**
 * The undefined request marks a permission that can be checked but not asked for.
 */
const onIOS = {
  [PermissionType.Contact]: { check: checkContactPermission, request: requestContactPermission },
  [PermissionType.Media]: { check: checkMediaPermission, request: requestMediaPermission },
  [PermissionType.BackgroundRefresh]: { check: checkBackgroundRefreshPermission, request: undefined },
};

/**
 * Kinds without an entry give undefined, which the optional calls below pass on.
 */
const ofIOS = (type: PermissionType) => (type in onIOS ? onIOS[type as keyof typeof onIOS] : undefined);

/** An iPhone also tells the user of an earlier refusal. */
export async function checkPermission(type: PermissionType): Promise<boolean> {
  // A kind that is unknown here yields undefined, which compares as not granted.
  if (!isAndroid) return (await ofIOS(type)?.check({ didShowAlert: true })) === 'Granted';
  const category = onAndroid[type];
  return category ? checkPermissionForCategory(category) : false;
}

/** Nothing when the user wasn't asked; where Android will not ask again, an alert leads to the settings. */
export async function requestPermission(type: PermissionType): Promise<boolean | undefined> {
  // Without a request function the result is undefined, which differs from the false of a refusal.
  if (!isAndroid) return ofIOS(type)?.request?.();
  const category = onAndroid[type];
  // A kind without a category stays undefined, so nothing is requested and no alert appears.
  const result = category && (await requestPermissionForCategory(category));
  if (result === 'blocked') showEnablePermissionFromSettingsAlert();
  return result === 'granted' || result === 'denied' ? result === 'granted' : undefined;
}

/** Whether the permission is held, if need be after asking for it. */
export const ensurePermission = async (type: PermissionType): Promise<boolean> =>
  (await checkPermission(type)) || (await requestPermission(type)) === true;
