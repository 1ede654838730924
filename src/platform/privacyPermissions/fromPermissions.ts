/*
 * Turns promise-based permission calls into the callback form and status words of the privacy
 * module.
 */
import { PERMISSIONS, type Permission, type PermissionResult, permissions } from '../permissions';
import type { PrivacyPermissionsModule, StatusCallback } from '.';

/**
 * A result that isn't listed here passes through unchanged, which the callback's reader takes as a
 * refusal.
 */
const statuses: Partial<Record<PermissionResult, string>> = {
  granted: 'authorized',
  denied: 'notDetermined',
};

/**
 * Both handlers go to one `then`, so an error thrown by the callback doesn't call it a second
 * time.
 */
const ask = (how: 'check' | 'request', permission: Permission) => (callback: StatusCallback) =>
  void permissions[how](permission).then(
    (result) => callback(null, statuses[result] ?? result),
    (error) => callback(error, 'denied'),
  );

const { CONTACTS, PHOTO_LIBRARY } = PERMISSIONS.IOS;

export const fromPermissions = (backgroundRefresh: () => string): PrivacyPermissionsModule => ({
  checkContactsPermission: ask('check', CONTACTS),
  checkMediaPermission: ask('check', PHOTO_LIBRARY),
  // Answers in a later microtask, so the callback doesn't run before this call has returned.
  checkBackgroundRefresh: (callback) =>
    void Promise.resolve().then(() => callback(null, backgroundRefresh())),
  requestContactsPermission: ask('request', CONTACTS),
  requestMediaPermission: ask('request', PHOTO_LIBRARY),
});
