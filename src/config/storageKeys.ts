/**
 * Every key of the plain key-value store, in one place so that no two features write the same one, grouped by whom the
 * value is about. That decides what becomes of it when a registration ends without a sign-out.
 */
const keysByOwner = {
  /** These go with the registration, whose clean-up has an order of its own. */
  registration: {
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
  },
  /** These are removed, too, but the first run writes them before there is a registration. */
  newcomer: {
    APP_LOGIN_COMPLETE: 'app-login-complete',
    MISKEL_ECONSENT_DATE: 'miskel-consent-date',
    MISKEL_ECONSENT_LEVEL: 'miskel-consent-level',
    IS_MISKEL_ECONSENTED: 'is-miskel-consented',
    /** The date of a choice that the gateway doesn't know yet. */
    unsentPaperlessDate: 'miskel-consent-unsent',
  },
  /** `forgetStoredUser` removes them, and `storeValue` writes none before the next registration. */
  user: {
    // The account and its plan
    gatewayCache: 'apollo-cache-persist',
    registrationMode: 'RegistrationMode',
    ACCOUNT_SHARING_CAN_INVITE_OTHERS_KEY: 'ACCOUNT_SHARING_CAN_INVITE_OTHERS',
    experimentGroupIds: 'EXPERIMENT_GROUP_IDS',
    macAddressCache: 'MAC_ADDRESS_CACHE',
    /** The chosen services, as an earlier version of the app kept them. */
    dynamicBundle: 'dynamicBundle',

    // What the user has searched, rated and done
    deviceSearchHistory: 'SEARCH_HISTORY_STORAGE_KEY',
    recentContentSearches: 'yvk_recents',
    ratedContentItems: 'FEEDBACK_STORAGE_KEY',
    npsSubmissionDate: 'nps_submission_date',
    /** What has happened on the phone that matters to support. */
    diagnosticEvents: 'diagnostic_events',

    // Findings, the warnings that the user has waved away, and the report
    ANTI_VIRUS_SCAN_RESULT: 'antivirus-scan-result',
    FILE_SHIELD_IGNORED: 'file-shield-ignored',
    APP_SHIELD_IGNORED: 'app-shield-ignored',
    WEB_SHIELD_IGNORED: 'web-shield-ignored',
    /** When the first protection report was sent, in milliseconds. */
    protectionReportStartDate: 'PROTECTION_REPORT_START_DATE',
    protectionReportNotificationScheduled: 'PROTECTION_REPORT_NOTIFICATION_SCHEDULED',

    // The backup, whose SDK reads the schedule and "charging only" here too
    BACK_UP_SETUP_COMPLETE: 'backup-setup-complete',
    backupAuthStatus: 'sncr_auth_status',
    BACK_UP_SCHEDULE: 'backup-schedule',
    backupChargingOnly: 'backup-charging-only',
    BACKGROUND_PHOTO_BACKUP_KEY: 'BACKGROUND_PHOTO_BACKUP',
    lastBackup: 'last_backup_time',
    /** The user's own settings, for as long as a restore of contacts has changed them. */
    settingsBeforeContactsRestore: 'backup-settings-before-contacts-restore',

    // Tests and offers
    /** The IMEI or serial number that the user entered last. */
    imei: 'DEVICE_CERTIFICATION_IMEI',
    /** A run of a diagnostic group adds "-" and the group to this and the next one. */
    lastTestRun: 'last-device-diagnostics-test-run',
    persistedTestResults: 'persisted-device-diagnostics-test-results',
    diagnosticGroup: 'diagnostic-group',
    lastUploadedSessionId: 'last-session-id-uploaded-to-wqp',
    tradeUpExpiry: 'trade-up-expiry',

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
  },
  /** These stay for whoever registers next. */
  phone: {
    // What the system has given or asked, and the partner whose sign-in comes next
    selectedCarrier: 'selected_carrier',
    APNS_PUSH_TOKEN_KEY: 'apns_push_token',
    /** How the user answered the app's own question about notifications: "shown" or "not_shown". */
    notificationPermission: 'notification_permission',
    /** "false" once Android has asked for them. */
    mayPromptForNotifications: 'permissions.notification.shouldPrompt',
    backgroundLocationRequested: 'BG_LOCATION_PERMISSION_REQUESTED',
    isZeroUserIdUpdated: 'IS_ZERO_USER_ID_UPDATED',

    // A screen that has failed its tests is no better for the next user
    screenTestResults: 'QBHPM_TEST_RESULTS',
    /** When they had failed too often, in milliseconds. */
    timeLimitReached: 'timeLimitReached',

    // When the store's rating and an update are due
    TOTAL_LAUNCH_COUNT_KEY: 'Total_App_Launch_Count',
    MONTHLY_LAUNCH_COUNT_KEY: 'App_Launch_Count',
    CURRENT_MONTH_KEY: 'Current_Month_Count',
    MONTHLY_SPEED_CHECK_COUNT_KEY: 'Speed_Check_Count',
    TRIGGER_HISTORY: 'Trigger_History',
    recommendedAppUpdate: 'RecommendedAppUpdate',

    // Hints and advertisements that were shown
    webShieldPopupShown: 'webShieldPopupShown',
    WIFI_SECURITY_ONBOARDING_SHOWN: 'wifi-security-onboarding-shown',
    FEATURE_ANNOUNCEMENT_WIDGET_SHOWN: 'storage-and-timestamp-feature-announcement-widget-shown',
    FEATURE_ANNOUNCEMENT_WIDGET_ADDED_TIME: 'storage-and-timestamp-feature-announcement-widget-added-time',
    contentThanksDismissed: 'content_sdk_first_time_pref',
    contentDisclosureDismissed: 'content_sdk_first_time_disclosure',
    autoBackupTipsOnNextLaunch: 'AutoBackupTipsOnNextLaunch',
    autoBackupTips: 'AutoBackupTips',
    backupAdShown: 'backup_ad_shown',
    backgroundPhotoTipDate: 'background-photo-tip-for-display',
    /** Followed by the announcement's id. */
    shownFeatureAnnouncement: 'SHOWN_FEATURE_ANNOUNCEMENT_',
    /** The day from which the device tab points to the tools again. */
    toolsCardDueDay: 'extra-tools-card-for-display',
    /** "SHOWN" once the button that adds devices has been explained. */
    deviceFabOverlay: 'SHOW_DEVICE_FAB_OVERLAY',
    fabOverlayShown: 'fab-overlay-shown',
    fabOverlayDismissState: 'fab-overlay-dismiss_state',
    deferFabOverlay: 'defer-fab-overlay',
    toolsVisitCount: 'visit_count',
    shortcutAdShown: 'wifi-security-and-speed-check-shortcut-ad-shown',
  },
} as const;

type Owner = keyof typeof keysByOwner;

const { registration, newcomer, user, phone } = keysByOwner;
export const storageKeys = { ...registration, ...newcomer, ...user, ...phone };

type Keys = typeof storageKeys;

/** How the keys begin that go on with a diagnostic group, an announcement's id or a device's model. */
type KeyStart =
  `${Keys['lastTestRun' | 'persistedTestResults']}-` | Keys['shownFeatureAnnouncement'] | 'trending-linked-';

/** Nothing else can be given to `storeValue`. */
export type StorageKey = Keys[keyof Keys] | `${KeyStart}${string}`;

const ownersByKeyStart: Record<KeyStart, Owner> = {
  'last-device-diagnostics-test-run-': 'user',
  'persisted-device-diagnostics-test-results-': 'user',
  // These keys tell which devices the user has.
  'trending-linked-': 'user',
  SHOWN_FEATURE_ANNOUNCEMENT_: 'phone',
};

const owners = Object.entries(keysByOwner) as [Owner, Record<string, string>][];

/** Nobody's, for a key that this version of the app doesn't know. */
export const ownerOf = (key: string): Owner | undefined =>
  owners.find(([, keys]) => Object.values(keys).includes(key))?.[0] ??
  Object.entries(ownersByKeyStart).find(([start]) => key.startsWith(start))?.[1];
