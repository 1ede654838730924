/** Cloud backup and restore. */
export interface BackupRoutes {
  GetStarted: undefined;
  BackupHome: undefined;
  BackupWelcomeScreen: undefined;
  AndroidSMSAppResetScreen: undefined;
}
