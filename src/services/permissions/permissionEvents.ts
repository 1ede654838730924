import { selectByPlatform } from '@/platform/operatingSystem';
import type { AnalyticsEvent } from '../analytics/events';

/** What the app asks permission for, as the analytics services show it. */
export const Permissions = {
  CONTACT: 'Contacts',
  CALL_LOG: 'Call log',
  MESSAGE: 'Message',
  STORAGE: 'Storage',
  PUSH_NOTIFICATION: 'Push notifications',
  USAGE_ACCESS: 'Usage access',
  MEDIA: 'Media',
  LOCATION: 'Location',
  CAMERA: 'Camera',
} as const;

export type Permission = (typeof Permissions)[keyof typeof Permissions];

/** `from` is the screen or the step that asked. */
type EventFrom = (from: string) => AnalyticsEvent;

const PermissionRequestEvent = (which: Permission, result: string, from: string): AnalyticsEvent => ({
  name: 'Permission requested',
  extras: { Which: which, From: from, Result: result },
});

const PermissionsRequestEvent = (
  which: readonly Permission[],
  result: string,
  from: string,
): AnalyticsEvent => ({
  name: 'Permissions requested',
  extras: { Which: which, From: from, Result: result },
});

const requested =
  (which: Permission, result: string): EventFrom =>
  (from) =>
    PermissionRequestEvent(which, result, from);

export const ContactsPermissionGrantedEvent = requested(Permissions.CONTACT, 'Granted');
export const ContactsPermissionDeniedEvent = requested(Permissions.CONTACT, 'Denied');
export const ContactsPermissionCanceledEvent = requested(Permissions.CONTACT, 'Canceled');

export const CallLogPermissionGrantedEvent = requested(Permissions.CALL_LOG, 'Granted');
export const CallLogPermissionDeniedEvent = requested(Permissions.CALL_LOG, 'Denied');
export const CallLogPermissionCanceledEvent = requested(Permissions.CALL_LOG, 'Canceled');

export const MessagePermissionGrantedEvent = requested(Permissions.MESSAGE, 'Granted');
export const MessagePermissionDeniedEvent = requested(Permissions.MESSAGE, 'Denied');
export const MessagePermissionCanceledEvent = requested(Permissions.MESSAGE, 'Canceled');

export const UsageAccessPermissionGrantedEvent = requested(Permissions.USAGE_ACCESS, 'Granted');
export const UsageAccessPermissionDeniedEvent = requested(Permissions.USAGE_ACCESS, 'Denied');
/** @offered Each permission has all three; this request can’t be cancelled. */
export const UsageAccessPermissionCanceledEvent = requested(Permissions.USAGE_ACCESS, 'Canceled');

/** iPhones give access to photos and videos, not to files. */
const storage = selectByPlatform({ ios: Permissions.MEDIA, android: Permissions.STORAGE });
export const StoragePermissionGrantedEvent = requested(storage, 'Granted');
export const StoragePermissionDeniedEvent = requested(storage, 'Denied');
export const StoragePermissionCanceledEvent = requested(storage, 'Canceled');

export const LocationPermissionGrantedEvent = requested(Permissions.LOCATION, 'Granted');
export const LocationPermissionDeniedEvent = requested(Permissions.LOCATION, 'Denied');
export const LocationPermissionCanceledEvent = requested(Permissions.LOCATION, 'Canceled');

export const PushNotificationPermissionGrantedEvent = requested(Permissions.PUSH_NOTIFICATION, 'Granted');
export const PushNotificationPermissionDeniedEvent = requested(Permissions.PUSH_NOTIFICATION, 'Denied');
export const PushNotificationPermissionNotAskedEvent = requested(Permissions.PUSH_NOTIFICATION, 'Not asked');

export const PermissionsGrantedEvent = (from: string, which: readonly Permission[]): AnalyticsEvent =>
  PermissionsRequestEvent(which, 'Granted', from);
export const PermissionsDeniedEvent = (from: string, which: readonly Permission[]): AnalyticsEvent =>
  PermissionsRequestEvent(which, 'Denied', from);

export const BGLocationPermissionNavigationEvent = (): AnalyticsEvent => ({
  name: 'Navigated to background location permission screen',
});
export const SettingsNavigationEventForLocationPermission = (): AnalyticsEvent => ({
  name: 'Navigated to settings screen for location permission',
});
