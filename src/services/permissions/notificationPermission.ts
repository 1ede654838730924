import { storageKeys } from '@/config/storageKeys';
import { isIOS } from '@/platform/operatingSystem';
import { getValue } from '../storage/storedValues';

export const NOTIFICATION_PERMISSION_KEY = storageKeys.notificationPermission;

/** iPhones explain their notifications before the system asks, until the user has answered once. */
export const shouldAskForNotifications = async (): Promise<boolean> =>
  isIOS && !(await getValue(NOTIFICATION_PERMISSION_KEY));
