// The values that the SDK's calls and events carry. A native module registered for it speaks these.

const names = <const Name extends string>(...all: Name[]) =>
  Object.fromEntries(all.map((name) => [name, name])) as { readonly [Each in Name]: Each };

export type DataType = 'CONTACT' | 'PHOTO' | 'VIDEO' | 'CALL_LOG' | 'DOCUMENT' | 'MESSAGE' | 'MUSIC';

export const NotificationType = names('RESTORE', 'BACKUP');
export type NotificationType = keyof typeof NotificationType;

export const WidgetType = names('STORAGE_AND_TIMESTAMP_TYPE', 'RECENT_THUMBNAIL_TYPE');
export type WidgetType = keyof typeof WidgetType;

export const TransferState = names(
  'IN_PROGRESS',
  'COMPLETE',
  'CHARGING_DISCONNECTED',
  'FAILED',
  'CANCELLED',
  'UPDATING',
  'PAUSED',
);
export type TransferState = keyof typeof TransferState;

export const SNCRError = names(
  'PERMISSION_NOT_GRANTED',
  'ALREADY_IN_PROGRESS',
  'VALID_NETWORK_NOT_AVAILABLE',
  'ACCOUNT_TEMPORARILY_UNAVAILABLE',
  'NO_SPACE_LEFT_ON_ACCOUNT',
  'TOO_MANY_FAILURES',
  'BATTERY_BELOW_LIMIT',
  'UNEXPECTED_ERROR',
  'NO_SPACE_LEFT_ON_DEVICE',
  'SERVER_ERROR_DV_GET_USAGE',
  'SERVER_ERROR_DV_REPOSITORY_CREATE',
  'NO_NETWORK',
  'NO_LOCATION_SERVICE',
  'LOCATION_PERMISSION_NOT_GRANTED',
  'NO_BACKGROUND_REFRESH',
  'NO_DATA_CLASS_ENABLED',
  'USER_CANCELLED',
  'CHARGING_DISCONNECTED',
);
export type SNCRError = keyof typeof SNCRError;

export const AuthStatus = names('success', 'failure');

/** The `error` of a sign-in whose refresh token is no longer good. */
export const invalidRefreshTokenCodes = { android: '200', ios: '203' };

/** Sizes and counts may come as decimal text: read them with `Number`. */
export type Amount = number | string;

export interface TransferEvent {
  state: TransferState;
  /** From 0 to 1. */
  progress?: number;
  error?: SNCRError;
}

/** What waits to be backed up in one category. */
export interface SizeRecord {
  type: DataType;
  pendingCount: Amount;
  pendingSize: string;
  enabled: boolean;
}

/** Every event by its name, with what it carries. */
export interface BackupSdkEvents {
  BackupEvent: TransferEvent;
  RestoreEvent: TransferEvent;
  AuthEvent: { status: string; error?: string };
  SizeEvent: SizeRecord[];
  StorageEvent: { total: Amount; used: Amount };
  /** Only an `error` without thumbnails is a failure. */
  RecentMediaEvent: { thumbnails: { thumbnailBase64: string }[]; total: Amount; error?: string };
  RestoreContentEvent: { content: { dataType: DataType; pendingSize?: Amount; pendingCount: Amount }[] };
  RestoreEligibilityEvent: { isEligible: boolean };
  BackupNotificationActionEvent: { notificationType: NotificationType; extras?: string };
  BackupWidgetDeeplinkEvent: { widgetType: WidgetType };
}
