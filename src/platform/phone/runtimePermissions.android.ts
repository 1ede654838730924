/*
 * Asks Android itself through React Native, and puts its answers in the words that
 * RuntimePermissions uses.
 */
import { type Permission, PermissionsAndroid } from 'react-native';
import type { RuntimePermissions } from './runtimePermissions';

const notifications = 'android.permission.POST_NOTIFICATIONS';

export const runtimePermissions: RuntimePermissions = {
  // The system's check is a plain yes or no, so a permission refused for good reads "denied" here;
  // only a request tells "blocked".
  check: async (permission) =>
    (await PermissionsAndroid.check(permission as Permission)) ? 'granted' : 'denied',
  async request(permission) {
    const answer = await PermissionsAndroid.request(permission as Permission);
    return answer === 'never_ask_again' ? 'blocked' : answer;
  },
  checkNotifications: () => runtimePermissions.check(notifications),
  requestNotifications: () => runtimePermissions.request(notifications),
};
