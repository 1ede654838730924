import { isAndroid } from '@/platform/operatingSystem';
import { getBackupEnabledCategories } from './categories';
import {
  showAndroidPermissionRequestAlert,
  showNoCategoriesSelectedAlert,
  showPermissionNotGivenAlert,
} from './permissionAlerts';
import { getPermissionType, type PermissionType } from './permissionTypes';
import {
  checkPermission,
  type PermissionOutcome,
  requestPermission,
  requestPermissions,
} from './platformPermissions';

const alwaysNeeded: PermissionType[] = ['Android_Phone', 'Android_Storage'];

const missingOf = (outcomes: PermissionOutcome[]) =>
  outcomes.filter(({ state }) => state !== 'Granted').map(({ type }) => type);

/** An iPhone's settings list a permission only after the app has asked for it. */
async function stateOf(type: PermissionType): Promise<PermissionOutcome> {
  const state = await checkPermission(type);
  return { type, state: state === 'NotDetermined' ? await requestPermission(type) : state };
}

/**
 * Calls `onSuccess` when the enabled categories may be read, after asking for what is missing. `onDismissed` follows
 * every button of every alert on the way, so also before a success.
 */
export async function validateBackupPermissions(
  onSuccess: () => void | Promise<void>,
  onDismissed: () => void,
): Promise<void> {
  const categories = await getBackupEnabledCategories();
  if (categories.length === 0) return showNoCategoriesSelectedAlert(onDismissed);
  const types = new Set([...categories.map(getPermissionType), ...(isAndroid ? alwaysNeeded : [])]);
  const missing = missingOf(await Promise.all([...types].map(stateOf)));

  const conclude = (refused: PermissionType[]) =>
    refused.length === 0 ? onSuccess() : showPermissionNotGivenAlert(refused, onDismissed);
  if (!isAndroid || missing.length === 0) return conclude(missing);
  const request = () => void requestPermissions(missing).then(missingOf).then(conclude);
  showAndroidPermissionRequestAlert(missing, request, onDismissed);
}
