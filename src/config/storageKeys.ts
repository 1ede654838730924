/** Every key of the plain key-value store, in one place so that no two features write the same one. */
export const storageKeys = {
  selectedCarrier: 'selected_carrier',
  apnsPushToken: 'apns_push_token',
  gatewayCache: 'apollo-cache-persist',
  registrationMode: 'RegistrationMode',
  backupSetupComplete: 'backup-setup-complete',
  appLoginComplete: 'app-login-complete',
  tradeUpExpiry: 'trade-up-expiry',
  // The registration
  /** There while a registration is being ended. */
  begunEnding: 'registration-ending',
  appInstallId: 'APP_INSTALL_ID',
  lineNumber: 'LINE_NUMBER',
  friendlyModelName: 'FRIENDLY_MODEL_NAME',
  appBrandingKey: 'APP_BRANDING_KEY',
  appBrandingName: 'APP_BRANDING_NAME',
  featureSetId: 'FEATURE_SET_ID',
  featureSetKey: 'FEATURE_SET_KEY',
  featureSetName: 'FEATURE_SET_NAME',
  fcmToken: 'FCM_TOKEN',
  apnsId: 'APNS_ID',
  fcmTokenUploaded: 'FCM_TOKEN_UPLOADED',
  apnsTokenUploaded: 'APNS_TOKEN_UPLOADED',
  userId: 'USER_ID',
  userEmail: 'USER_EMAIL',
  legacyIntercomIdentifier: 'LEGACY_INTERCOM_IDENTIFIER',
  isVerified: 'IS_VERIFIED',
  isWhitelisted: 'IS_WHITELISTED',
  legacyApiKey: 'LEGACY_API_KEY',
  legacyDeviceId: 'LEGACY_DEVICE_ID',
  mixpanelDistinctId: 'MIXPANEL_DISTINCT_ID',
  canInviteOthers: 'ACCOUNT_SHARING_CAN_INVITE_OTHERS',

  /** How the user answered the app's own question about notifications: "shown" or "not_shown". */
  notificationPermission: 'notification_permission',
  /** "false" once Android has asked for them. */
  mayPromptForNotifications: 'permissions.notification.shouldPrompt',

  experimentGroupIds: 'EXPERIMENT_GROUP_IDS',
  macAddressCache: 'MAC_ADDRESS_CACHE',

  // Analytics and chat
  backgroundPhotoBackup: 'BACKGROUND_PHOTO_BACKUP',
  backupSchedule: 'backup-schedule',
  isZeroUserIdUpdated: 'IS_ZERO_USER_ID_UPDATED',
  // Store rating, update prompts and the satisfaction survey
  totalLaunchCount: 'Total_App_Launch_Count',
  monthlyLaunchCount: 'App_Launch_Count',
  currentMonth: 'Current_Month_Count',
  monthlySpeedCheckCount: 'Speed_Check_Count',
  ratingTriggerHistory: 'Trigger_History',
  recommendedAppUpdate: 'RecommendedAppUpdate',
  widgetAnnouncementShown: 'storage-and-timestamp-feature-announcement-widget-shown',
  widgetAnnouncementAddedTime: 'storage-and-timestamp-feature-announcement-widget-added-time',
  npsSubmissionDate: 'nps_submission_date',

  // The paperless choice
  paperlessDate: 'miskel-consent-date',
  paperlessLevel: 'miskel-consent-level',
  isPaperless: 'is-miskel-consented',
  /** The date of a choice that the gateway doesn't know yet. */
  unsentPaperlessDate: 'miskel-consent-unsent',

  // Screen tests of a phone that a home plan may cover
  screenTestResults: 'QBHPM_TEST_RESULTS',
  /** When they had failed too often, in milliseconds. */
  timeLimitReached: 'timeLimitReached',

  /** When the first protection report was sent, in milliseconds. */
  protectionReportStartDate: 'PROTECTION_REPORT_START_DATE',
} as const;
