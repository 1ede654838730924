import { nativeModule } from '../native/nativeModule';
import { answers, rejects } from '../native/unavailable';
import { mediaPermissions } from './mediaPermissions';

/** Android's permissions that one ordinary question doesn't cover. */
export interface AdditionalPermissionsModule {
  /** The app may see what other apps use. */
  hasUsageAccessPermission(): Promise<boolean>;
  /** The app may read all files of the shared storage. */
  isExternalStorageManager(): Promise<boolean>;
  /** Opens the page of the settings on which the user allows that. */
  launchManageAllFilePermissionSettings(): Promise<void>;
  /** Photos, videos and sound, which Android asks for one by one from version 13 on. */
  hasGranularMediaPermission(): Promise<boolean>;
  getGranularMediaPermission(): Promise<void>;
  /** Where photos were taken. */
  hasMediaLocationPermission(): Promise<boolean>;
  accessMediaLocationPermission(): Promise<void>;
}

export const AdditionalPermissions: AdditionalPermissionsModule = nativeModule<AdditionalPermissionsModule>(
  'RNAdditionalPermissions',
) ?? {
  ...mediaPermissions,
  hasUsageAccessPermission: answers(false),
  isExternalStorageManager: answers(false),
  launchManageAllFilePermissionSettings: rejects('Access to all files'),
};
