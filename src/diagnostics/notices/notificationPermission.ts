import { storageKeys } from '@/config/storageKeys';
import { PERMISSIONS, permissions, RESULTS } from '@/platform/permissions';
import { getValue, storeValue } from '@/services/storage/storedValues';

const { POST_NOTIFICATIONS } = PERMISSIONS.ANDROID;

/** Android asks once for each registration. */
export async function requestPermission(): Promise<void> {
  if ((await getValue(storageKeys.mayPromptForNotifications)) === 'false') return;
  if ((await permissions.check(POST_NOTIFICATIONS)) === RESULTS.GRANTED) return;
  await storeValue(storageKeys.mayPromptForNotifications, 'false');
  await permissions.request(POST_NOTIFICATIONS);
}
