/*
 * Turns the native module's callbacks into promises of the app's own permission states. Two tables
 * name the native method for a type, and `ask` makes a checking and a requesting function from
 * them.
 */
import { links } from '@/platform/links';
import { PrivacyPermissions, type PrivacyPermissionsModule } from '@/platform/privacyPermissions';
import { ignore } from '@/services/helpers/ignore';
import type { PermissionState, PermissionType } from './permissionTypes';

type Methods = Partial<Record<PermissionType, keyof PrivacyPermissionsModule>>;

const checks: Methods = {
  IOS_Contact: 'checkContactsPermission',
  IOS_Photos_Library: 'checkMediaPermission',
  IOS_Background_Refresh: 'checkBackgroundRefresh',
};

/**
 * Background refresh can be checked but has no request, so requesting it resolves to 'Denied'
 * without a native call.
 */
const requests: Methods = {
  IOS_Contact: 'requestContactsPermission',
  IOS_Photos_Library: 'requestMediaPermission',
};

/**
 * A status that isn't listed becomes 'Denied': 'restricted', for one, counts as a refusal.
 */
const states: Record<string, PermissionState> = { authorized: 'Granted', notDetermined: 'NotDetermined' };

const ask =
  (methods: Methods) =>
  (type: PermissionType): Promise<PermissionState> =>
    new Promise((resolve) => {
      const method = methods[type];
      // The callback's error is not used; the status alone decides.
      if (method) PrivacyPermissions[method]((_error, status) => resolve(states[status] ?? 'Denied'));
      else resolve('Denied');
    });

export const checkIOSPermission = ask(checks);
const requestIOSPermission = ask(requests);

export const requestIOSPermissions = (types: PermissionType[]) =>
  Promise.all(types.map(async (type) => ({ type, state: await requestIOSPermission(type) })));

export const openDeviceAppSetting = (): void => void links.openURL('app-settings:').catch(ignore);
