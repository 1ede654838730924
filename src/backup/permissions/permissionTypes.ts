import type { Category } from '@/config/backupCategories';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';

/**
 * "NotDetermined": the user hasn't answered; an iPhone may never have asked. "NeverAsk": Android will not ask again.
 */
export type PermissionState = 'Granted' | 'NotDetermined' | 'Denied' | 'NeverAsk';

const label = localize('LABEL');

const names = {
  IOS_Contact: label('Contact'),
  IOS_Photos_Library: label('Photos'),
  IOS_Location: label('Location'),
  IOS_Background_Refresh: label('Background Refresh'),
  Android_Phone: label('Phone'),
  Android_Contact: label('Contact'),
  Android_Storage: label('Storage'),
  Android_SMS: label('Message/SMS'),
  Android_Call_Log: label('Call Logs'),
  Unknown: label('Unknown'),
};

/** A permission as its system knows it. */
export type PermissionType = keyof typeof names;

export const getPermissionName = (type: PermissionType): string => names[type];

const onIOS: Partial<Record<Category, PermissionType>> = {
  CONTACT: 'IOS_Contact',
  PHOTO: 'IOS_Photos_Library',
  VIDEO: 'IOS_Photos_Library',
};

const onAndroid: Record<Category, PermissionType> = {
  CONTACT: 'Android_Contact',
  PHOTO: 'Android_Storage',
  VIDEO: 'Android_Storage',
  MUSIC: 'Android_Storage',
  DOCUMENT: 'Android_Storage',
  MESSAGE: 'Android_SMS',
  CALL_LOG: 'Android_Call_Log',
};

/** What a backup and a restore of the category need. */
export const getPermissionType = (category: Category): PermissionType =>
  (isAndroid ? onAndroid : onIOS)[category] ?? 'Unknown';
