import type { Category } from '@/config/backupCategories';
import { AdditionalPermissions } from '@/platform/additionalPermissions';
import { isAndroid } from '@/platform/operatingSystem';
import { isMediaCategory } from './categories';
import { getPermissionType, type PermissionState } from './permissionTypes';
import { checkPermission, requestPermission } from './platformPermissions';
import { showAlert, showEnablePermissionFromSettingsAlert } from './settingsAlerts';

const needsAllFiles = (category: Category) => isAndroid && isMediaCategory(category);

/** Whether the app may read the category. Android's files count only with the access to all of them. */
export const checkPermissionForCategory = async (category: Category): Promise<boolean> =>
  needsAllFiles(category)
    ? AdditionalPermissions.isExternalStorageManager()
    : (await checkPermission(getPermissionType(category))) === 'Granted';

/** Where the system will not ask again, an alert leads to the settings. */
async function requestPermissionForCategory(category: Category): Promise<PermissionState> {
  const type = getPermissionType(category);
  if (!isAndroid && (await checkPermission(type)) === 'Denied') {
    showAlert({ type });
    return 'Denied';
  }
  const state = await requestPermission(type);
  if (state === 'NeverAsk') showEnablePermissionFromSettingsAlert();
  return state;
}

/** Whether the permission is held, if need be after asking for it. */
export const ensurePermissionForCategory = async (category: Category): Promise<boolean> =>
  (await checkPermissionForCategory(category)) ||
  (await requestPermissionForCategory(category)) === 'Granted';

/** Opens the request for all files, and calls back when the user has answered it. */
export type AskForAllFiles = (onAnswered: () => void) => void;

/** For a row that the user ticks. `onAnswer` hears what the system's question came to. */
export async function obtainPermissionForCategory(
  category: Category,
  askForAllFiles: AskForAllFiles,
  onAnswer: (category: Category, state: PermissionState) => void,
): Promise<boolean> {
  if (await checkPermissionForCategory(category)) return true;
  if (needsAllFiles(category)) {
    await new Promise<void>(askForAllFiles);
    return checkPermissionForCategory(category);
  }
  const state = await requestPermissionForCategory(category);
  onAnswer(category, state);
  return state === 'Granted';
}
