/*
 * Reports to analytics how the permissions behind the backup categories stand. One path checks the
 * categories enabled for backup and sends up to two events, listing what is held and what is not.
 * The other takes one category with its state, turns the state into a result, and picks the event
 * by category and result. A category without an entry of its own falls back to a shared name or a
 * shared set of events.
 */
import type { Category } from '@/config/backupCategories';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { isIOS } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import {
  CallLogPermissionCanceledEvent,
  CallLogPermissionDeniedEvent,
  CallLogPermissionGrantedEvent,
  ContactsPermissionCanceledEvent,
  ContactsPermissionDeniedEvent,
  ContactsPermissionGrantedEvent,
  MessagePermissionCanceledEvent,
  MessagePermissionDeniedEvent,
  MessagePermissionGrantedEvent,
  type Permission,
  Permissions,
  PermissionsDeniedEvent,
  PermissionsGrantedEvent,
  StoragePermissionCanceledEvent,
  StoragePermissionDeniedEvent,
  StoragePermissionGrantedEvent,
} from '@/services/permissions/permissionEvents';
import { checkPermissionForCategory } from './categoryPermissions';
import type { PermissionState } from './permissionTypes';

export const permissionScreenSource = 'Onboarding permission screen';

const ownNames: Partial<Record<Category, Permission>> = {
  CALL_LOG: Permissions.CALL_LOG,
  CONTACT: Permissions.CONTACT,
  MESSAGE: Permissions.MESSAGE,
};

/**
 * Photos, videos, music and documents have no name of their own, so they all become MEDIA on an
 * iPhone and STORAGE on Android.
 */
const nameOf = (category: Category): Permission =>
  ownNames[category] ?? (isIOS ? Permissions.MEDIA : Permissions.STORAGE);

/** What Android's onboarding has got, and what it hasn't. */
export async function trackOnboardingPermissionAnalytics(): Promise<void> {
  // Keyed by name, so a permission shared by several categories is counted once. On Android,
  // CONTACT, PHOTO and VIDEO give two entries, and STORAGE keeps VIDEO, the later one, as the
  // category to check.
  const byName = new Map(
    whiteLabelConfiguration.extrasBackupCategoriesEnabled.map((one) => [nameOf(one), one]),
  );
  const isHeld = await Promise.all([...byName.values()].map(checkPermissionForCategory));
  // A Map lists its keys and values in the same order, and Promise.all keeps that order, so
  // `isHeld[index]` belongs to the name at `index`.
  const granted = [...byName.keys()].filter((_, index) => isHeld[index]);
  const denied = [...byName.keys()].filter((_, index) => !isHeld[index]);
  // An empty list sends no event; with no category enabled, nothing is sent at all.
  if (granted.length > 0) analytics.trackEvent(PermissionsGrantedEvent(permissionScreenSource, granted));
  if (denied.length > 0) analytics.trackEvent(PermissionsDeniedEvent(permissionScreenSource, denied));
}

const storageEvents = {
  granted: StoragePermissionGrantedEvent,
  denied: StoragePermissionDeniedEvent,
  canceled: StoragePermissionCanceledEvent,
};
const ownEvents: Partial<Record<Category, typeof storageEvents>> = {
  CALL_LOG: {
    granted: CallLogPermissionGrantedEvent,
    denied: CallLogPermissionDeniedEvent,
    canceled: CallLogPermissionCanceledEvent,
  },
  CONTACT: {
    granted: ContactsPermissionGrantedEvent,
    denied: ContactsPermissionDeniedEvent,
    canceled: ContactsPermissionCanceledEvent,
  },
  MESSAGE: {
    granted: MessagePermissionGrantedEvent,
    denied: MessagePermissionDeniedEvent,
    canceled: MessagePermissionCanceledEvent,
  },
};

const track = (category: Category, result: keyof typeof storageEvents, from: string) =>
  analytics.trackEvent((ownEvents[category] ?? storageEvents)[result](from));

/**
 * A full Record, so a new PermissionState won't compile until it has a result here. A question
 * left unanswered counts as canceled, not as denied.
 */
const results: Record<PermissionState, keyof typeof storageEvents> = {
  Granted: 'granted',
  Denied: 'denied',
  NeverAsk: 'denied',
  NotDetermined: 'canceled',
};

export const trackOnboardingPermission = (category: Category, state: PermissionState) =>
  track(category, results[state], 'Onboarding category selection');

/** Only what the user has answered just now. */
export function trackSettingsPermission(category: Category, state: PermissionState): void {
  // `results` has an entry for all four states, so this condition is what keeps NeverAsk and
  // NotDetermined from being sent; trackOnboardingPermission sends those too.
  if (state === 'Granted' || state === 'Denied') {
    track(category, results[state], 'Backup home category selection');
  }
}
