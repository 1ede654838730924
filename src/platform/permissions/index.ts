import type { Rationale, Permission as SystemPermission } from 'react-native-permissions';
import { links } from '../links';
import { nativeModule } from '../native/nativeModule';
import { isAndroid } from '../operatingSystem';
import { PERMISSIONS, type Permission, type PermissionResult } from './names';
import { checkNotifications, requestNotifications } from './notices';

export * from './names';

/** A phone grants only what `app.config.ts` declares. A permission of the other system is "unavailable". */
export interface Permissions {
  check(permission: Permission): Promise<PermissionResult>;
  /** Android shows the rationale first to a user who has refused before. */
  request(permission: Permission, rationale?: Rationale): Promise<PermissionResult>;
  /** One request for several of Android's; the user is asked once for each group of them. */
  requestMultiple(wanted: readonly Permission[]): Promise<Partial<Record<Permission, PermissionResult>>>;
  checkNotifications(): Promise<PermissionResult>;
  requestNotifications(): Promise<PermissionResult>;
  openSettings(): Promise<void>;
}

const system = () => require('react-native-permissions') as typeof import('react-native-permissions');

const ask =
  (how: 'check' | 'request', forNotices: () => Promise<PermissionResult>) =>
  async (permission: Permission, rationale?: Rationale): Promise<PermissionResult> => {
    if (!permission.startsWith(isAndroid ? 'android.' : 'ios.')) return 'unavailable';
    // Before Android 13 this is no runtime permission, but a switch in the settings.
    if (permission === PERMISSIONS.ANDROID.POST_NOTIFICATIONS) return forNotices();
    const name = permission as SystemPermission;
    return how === 'check' ? system().check(name) : system().request(name, rationale);
  };

export const permissions: Permissions = nativeModule<Permissions>('RNRuntimePermissions') ?? {
  check: ask('check', checkNotifications),
  request: ask('request', requestNotifications),
  requestMultiple: (wanted) => system().requestMultiple([...wanted] as SystemPermission[]),
  checkNotifications,
  requestNotifications,
  openSettings: () => links.openSettings(),
};
