/*
 * Reads or requests the notification permission through `expo-notifications` and maps the status
 * to a `PermissionResult`.
 */
import {
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from 'expo-notifications';
import type { PermissionResult } from './names';

/** "limited": an iPhone delivers the notices quietly, on trial. */
function resultOf({ granted, canAskAgain, ios }: NotificationPermissionsStatus): PermissionResult {
  // Tested first, so that a provisional permission gives 'limited' whatever `granted` says.
  if (ios?.status === IosAuthorizationStatus.PROVISIONAL) return 'limited';
  if (granted) return 'granted';
  // "blocked" means that asking again is no use; only the settings can change it.
  return canAskAgain ? 'denied' : 'blocked';
}

export const checkNotifications = async () => resultOf(await getPermissionsAsync());
export const requestNotifications = async () => resultOf(await requestPermissionsAsync());
