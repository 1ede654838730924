import { PERMISSIONS, type Permission, type PermissionResult, permissions } from '@/platform/permissions';
import { isAndroidVersion13OrAbove } from '@/ui/modal/androidVersion';
import type { PermissionState, PermissionType } from './permissionTypes';

const { ANDROID } = PERMISSIONS;

/**
 * The first of a type's permissions stands for all of them: the photos that a user has selected, which Android 14
 * allows together with the media's own permissions, are no access to the photos.
 */
function androidPermissionsOf(type: PermissionType): Permission[] {
  switch (type) {
    case 'Android_Phone':
      return [ANDROID.READ_PHONE_STATE];
    case 'Android_Contact':
      return [ANDROID.WRITE_CONTACTS, ANDROID.READ_CONTACTS, ANDROID.GET_ACCOUNTS];
    case 'Android_Storage':
      return isAndroidVersion13OrAbove()
        ? [
            ANDROID.READ_MEDIA_IMAGES,
            ANDROID.READ_MEDIA_VIDEO,
            ANDROID.READ_MEDIA_AUDIO,
            ANDROID.READ_MEDIA_VISUAL_USER_SELECTED,
          ]
        : [ANDROID.WRITE_EXTERNAL_STORAGE, ANDROID.READ_EXTERNAL_STORAGE];
    case 'Android_SMS':
      return [ANDROID.READ_SMS, ANDROID.RECEIVE_SMS, ANDROID.RECEIVE_MMS];
    case 'Android_Call_Log':
      return [ANDROID.WRITE_CALL_LOG, ANDROID.READ_CALL_LOG];
    default:
      return [];
  }
}

export async function checkAndroidPermission(type: PermissionType): Promise<PermissionState> {
  const [first] = androidPermissionsOf(type);
  return first && (await permissions.check(first)) === 'granted' ? 'Granted' : 'Denied';
}

const states: Partial<Record<PermissionResult, PermissionState>> = { granted: 'Granted', denied: 'Denied' };

/** An interrupted question leaves its permission out of the answer. */
function stateIn(
  results: Partial<Record<Permission, PermissionResult>>,
  type: PermissionType,
): PermissionState {
  const [first] = androidPermissionsOf(type);
  const result = first && results[first];
  return result ? (states[result] ?? 'NeverAsk') : 'NotDetermined';
}

/** One request of the system for all of them. */
export async function requestAndroidPermissions(types: PermissionType[]) {
  const results = await permissions.requestMultiple(types.flatMap(androidPermissionsOf));
  return types.map((type) => ({ type, state: stateIn(results, type) }));
}
