/** Where a restore began. "ExistingUserSignIn" is the onboarding of a returning user, all others the backup home. */
export type RestoreOrigin =
  'ExistingUserSignIn' | 'ContactsRestoreCategorySelection' | 'ContactsRestoreScreen' | 'BackupHome';

export interface BackupHomeParams {
  /** Done once, then cleared. */
  action?: string;
  showBackupWidget?: boolean;
  currentState?: string;
  deltaState?: string;
  shouldShowAutoBackupInfo?: boolean;
  /** The screen that opened it, or "fromRestore". */
  from?: string;
  backupNow?: boolean;
  isArrowVisible?: boolean;
  extras?: string;
}

export interface StoragePermissionParams {
  /** Called when the screen closes itself, with or without the access. */
  onStoragePermissionUpdate?: () => void;
}

/** Cloud backup and restore. */
export interface BackupRoutes {
  GetStarted: undefined;
  BackupWelcomeScreen: undefined;
  Permissions: { newUser: boolean };
  ScopedStoragePermission: StoragePermissionParams | undefined;
  QuickSetup: undefined;
  WhatToBackup: undefined;
  ContactPermissionScreen: { newUser: boolean };
  RestoreOptionScreen: undefined;

  BackupHome: BackupHomeParams | undefined;
  SettingsWhatToBackup: undefined;
  SettingsWhenToBackup: { isFromOnboardingFlow?: boolean } | undefined;
  StorageBreakdown: undefined;
  LearnMoreScreen: undefined;

  ContactsRestoreCategorySelection: undefined;
  RestoreCategorySelection: { fromScreen: RestoreOrigin };
  ExistingUserContactRestoreScreen: undefined;
  /** Starts a restore only with `fromScreen`, which no link can give: a link or a notice opens it to look. */
  RestoreInProgress: { fromScreen: RestoreOrigin } | undefined;
  ContactsRestoreScreen: { fromScreen?: RestoreOrigin } | undefined;
  RestoreComplete: { fromScreen?: RestoreOrigin; isFromContactRestore?: boolean };
  RestoreFailure: { fromScreen?: RestoreOrigin; isFromContactRestore?: boolean };
  AndroidSMSAppResetScreen: undefined;
}
