import type { Permission as SystemPermission } from 'react-native-permissions';
import { links } from '../links';
import { nativeModule } from '../native/nativeModule';
import { isAndroid } from '../operatingSystem';
import { PERMISSIONS, type Permission, type PermissionResult } from './names';
import { checkNotifications, requestNotifications } from './notices';

export * from './names';

/** A phone grants only what `app.config.ts` declares. A permission of the other system is "unavailable". */
export interface Permissions {
  check(permission: Permission): Promise<PermissionResult>;
  request(permission: Permission): Promise<PermissionResult>;
  checkNotifications(): Promise<PermissionResult>;
  requestNotifications(): Promise<PermissionResult>;
  openSettings(): Promise<void>;
}

const system = () => require('react-native-permissions') as typeof import('react-native-permissions');

const ask =
  (how: 'check' | 'request', forNotices: () => Promise<PermissionResult>) =>
  async (permission: Permission): Promise<PermissionResult> => {
    if (!permission.startsWith(isAndroid ? 'android.' : 'ios.')) return 'unavailable';
    // Before Android 13 this is no runtime permission, but a switch in the settings.
    if (permission === PERMISSIONS.ANDROID.POST_NOTIFICATIONS) return forNotices();
    return system()[how](permission as SystemPermission);
  };

export const permissions: Permissions = nativeModule<Permissions>('RNRuntimePermissions') ?? {
  check: ask('check', checkNotifications),
  request: ask('request', requestNotifications),
  checkNotifications,
  requestNotifications,
  openSettings: () => links.openSettings(),
};
