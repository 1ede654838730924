import { nativeModule } from '../native/nativeModule';
import { fromPermissions } from './fromPermissions';

/** "authorized" and "notDetermined" mean what they say; any other status is a refusal. */
export type StatusCallback = (error: unknown, status: string) => void;

/** What an iPhone lets the backup read and do. A request asks the user only the first time. */
export interface PrivacyPermissionsModule {
  checkContactsPermission(callback: StatusCallback): void;
  checkMediaPermission(callback: StatusCallback): void;
  checkBackgroundRefresh(callback: StatusCallback): void;
  requestContactsPermission(callback: StatusCallback): void;
  requestMediaPermission(callback: StatusCallback): void;
}

export const PrivacyPermissions: PrivacyPermissionsModule =
  nativeModule<PrivacyPermissionsModule>('PrivacyPermissions') ??
  // Only the native part can see the switch for background refresh.
  fromPermissions(() => 'notDetermined');
