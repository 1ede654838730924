/**
 * Every key of the plain key-value store, in one place so that no two features write the same one. The type check
 * asks whose each one is, in `services/registration/storageOwners.ts`.
 */
export const storageKeys = {
  selectedCarrier: 'selected_carrier',
  APNS_PUSH_TOKEN_KEY: 'apns_push_token',
  gatewayCache: 'apollo-cache-persist',
  registrationMode: 'RegistrationMode',
  BACK_UP_SETUP_COMPLETE: 'backup-setup-complete',
  APP_LOGIN_COMPLETE: 'app-login-complete',
  deviceSearchHistory: 'SEARCH_HISTORY_STORAGE_KEY',
  tradeUpExpiry: 'trade-up-expiry',
  // The security tools
  ANTI_VIRUS_SCAN_RESULT: 'antivirus-scan-result',
  FILE_SHIELD_IGNORED: 'file-shield-ignored',
  APP_SHIELD_IGNORED: 'app-shield-ignored',
  WEB_SHIELD_IGNORED: 'web-shield-ignored',
  webShieldPopupShown: 'webShieldPopupShown',
  backgroundLocationRequested: 'BG_LOCATION_PERMISSION_REQUESTED',
  WIFI_SECURITY_ONBOARDING_SHOWN: 'wifi-security-onboarding-shown',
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
  ACCOUNT_SHARING_CAN_INVITE_OTHERS_KEY: 'ACCOUNT_SHARING_CAN_INVITE_OTHERS',

  /** How the user answered the app's own question about notifications: "shown" or "not_shown". */
  notificationPermission: 'notification_permission',
  /** "false" once Android has asked for them. */
  mayPromptForNotifications: 'permissions.notification.shouldPrompt',

  /** What has happened on the phone that matters to support. */
  diagnosticEvents: 'diagnostic_events',

  experimentGroupIds: 'EXPERIMENT_GROUP_IDS',
  macAddressCache: 'MAC_ADDRESS_CACHE',

  // Analytics and chat
  BACKGROUND_PHOTO_BACKUP_KEY: 'BACKGROUND_PHOTO_BACKUP',
  BACK_UP_SCHEDULE: 'backup-schedule',
  isZeroUserIdUpdated: 'IS_ZERO_USER_ID_UPDATED',
  // Store rating, update prompts and the satisfaction survey
  TOTAL_LAUNCH_COUNT_KEY: 'Total_App_Launch_Count',
  MONTHLY_LAUNCH_COUNT_KEY: 'App_Launch_Count',
  CURRENT_MONTH_KEY: 'Current_Month_Count',
  MONTHLY_SPEED_CHECK_COUNT_KEY: 'Speed_Check_Count',
  TRIGGER_HISTORY: 'Trigger_History',
  recommendedAppUpdate: 'RecommendedAppUpdate',
  FEATURE_ANNOUNCEMENT_WIDGET_SHOWN: 'storage-and-timestamp-feature-announcement-widget-shown',
  FEATURE_ANNOUNCEMENT_WIDGET_ADDED_TIME: 'storage-and-timestamp-feature-announcement-widget-added-time',
  npsSubmissionDate: 'nps_submission_date',

  // Self-help content
  ratedContentItems: 'FEEDBACK_STORAGE_KEY',
  recentContentSearches: 'yvk_recents',
  contentThanksDismissed: 'content_sdk_first_time_pref',
  contentDisclosureDismissed: 'content_sdk_first_time_disclosure',

  // The cloud backup. Its SDK reads the schedule and "charging only" here too.
  backupChargingOnly: 'backup-charging-only',
  lastBackup: 'last_backup_time',
  autoBackupTipsOnNextLaunch: 'AutoBackupTipsOnNextLaunch',
  autoBackupTips: 'AutoBackupTips',
  backupAuthStatus: 'sncr_auth_status',
  backupAdShown: 'backup_ad_shown',
  backgroundPhotoTipDate: 'background-photo-tip-for-display',
  /** The user's own settings, for as long as a restore of contacts has changed them. */
  settingsBeforeContactsRestore: 'backup-settings-before-contacts-restore',

  // The paperless choice
  MISKEL_ECONSENT_DATE: 'miskel-consent-date',
  MISKEL_ECONSENT_LEVEL: 'miskel-consent-level',
  IS_MISKEL_ECONSENTED: 'is-miskel-consented',
  /** The date of a choice that the gateway doesn't know yet. */
  unsentPaperlessDate: 'miskel-consent-unsent',

  /** The IMEI or serial number that the user entered last. */
  imei: 'DEVICE_CERTIFICATION_IMEI',

  // Hardware tests. A run of a diagnostic group adds "-" and the group to the first two.
  lastTestRun: 'last-device-diagnostics-test-run',
  persistedTestResults: 'persisted-device-diagnostics-test-results',
  diagnosticGroup: 'diagnostic-group',
  lastUploadedSessionId: 'last-session-id-uploaded-to-wqp',

  // How far a trade-in has come. Phones hold these keys as they are spelt here.
  QB_BRELVIN_NAVIGATOR: 'qb-brelvin-navigator',
  DEVICE_TYPE_PARAM: 'device_type_param',
  DEVICE_IDENTITY_PARAM: 'device_indentity_param',
  MODEL_IDENTIFIER_PARAM: 'model_indentifier_param',
  DEVICE_INFORMATION: 'device_information',
  OFFER_NUMBER: 'offer_number',
  OFFER_TRADE_IN_VALUE: 'offer_trade_in_value',
  DAY_TO_RETURN: 'day_to_return',
  /** Stands in the field when the identification opens. */
  tradeInImeiSerial: 'TRADEIN_IMEI_SERIAL',

  /** Followed by the announcement's id. */
  shownFeatureAnnouncement: 'SHOWN_FEATURE_ANNOUNCEMENT_',

  // Screen tests of a phone that a home plan may cover
  screenTestResults: 'QBHPM_TEST_RESULTS',
  /** When they had failed too often, in milliseconds. */
  timeLimitReached: 'timeLimitReached',

  /** The day from which the device tab points to the tools again. */
  toolsCardDueDay: 'extra-tools-card-for-display',
  /** "SHOWN" once the button that adds devices has been explained. */
  deviceFabOverlay: 'SHOW_DEVICE_FAB_OVERLAY',

  // The coach mark of the support button
  fabOverlayShown: 'fab-overlay-shown',
  fabOverlayDismissState: 'fab-overlay-dismiss_state',
  deferFabOverlay: 'defer-fab-overlay',

  /** The chosen services, as an earlier version of the app kept them. */
  dynamicBundle: 'dynamicBundle',

  /** When the first protection report was sent, in milliseconds. */
  protectionReportStartDate: 'PROTECTION_REPORT_START_DATE',
  protectionReportNotificationScheduled: 'PROTECTION_REPORT_NOTIFICATION_SCHEDULED',
  toolsVisitCount: 'visit_count',
  shortcutAdShown: 'wifi-security-and-speed-check-shortcut-ad-shown',
} as const;

type Keys = typeof storageKeys;

/** How the keys begin that go on with a diagnostic group, an announcement's id or a device's model. */
export type KeyStart =
  `${Keys['lastTestRun' | 'persistedTestResults']}-` | Keys['shownFeatureAnnouncement'] | 'trending-linked-';

/** Nothing else can be given to `storeValue`. */
export type StorageKey = Keys[keyof Keys] | `${KeyStart}${string}`;
