import { type KeyStart, storageKeys } from '@/config/storageKeys';

/**
 * Who a stored value is about, and so what becomes of it when a registration ends without a sign-out:
 * - "user": it is removed, by `forgetStoredUser`, and `storeValue` writes none before the next registration;
 * - "newcomer": it is removed as well, but the first run writes it before there is a registration;
 * - "phone": it stays for whoever registers next;
 * - "registration": it goes with the registration, whose clean-up has an order of its own.
 */
type Owner = 'user' | 'newcomer' | 'phone' | 'registration';

const storageOwners: Record<keyof typeof storageKeys, Owner> = {
  // The registration itself
  begunEnding: 'registration',
  appInstallId: 'registration',
  lineNumber: 'registration',
  friendlyModelName: 'registration',
  appBrandingKey: 'registration',
  appBrandingName: 'registration',
  featureSetId: 'registration',
  featureSetKey: 'registration',
  featureSetName: 'registration',
  fcmToken: 'registration',
  apnsId: 'registration',
  fcmTokenUploaded: 'registration',
  apnsTokenUploaded: 'registration',
  userId: 'registration',
  userEmail: 'registration',
  legacyIntercomIdentifier: 'registration',
  isVerified: 'registration',
  isWhitelisted: 'registration',
  legacyApiKey: 'registration',
  legacyDeviceId: 'registration',
  mixpanelDistinctId: 'registration',

  // The answers of a first run
  APP_LOGIN_COMPLETE: 'newcomer',
  MISKEL_ECONSENT_DATE: 'newcomer',
  MISKEL_ECONSENT_LEVEL: 'newcomer',
  IS_MISKEL_ECONSENTED: 'newcomer',
  unsentPaperlessDate: 'newcomer',

  // The account and its plan
  gatewayCache: 'user',
  registrationMode: 'user',
  ACCOUNT_SHARING_CAN_INVITE_OTHERS_KEY: 'user',
  experimentGroupIds: 'user',
  macAddressCache: 'user',
  dynamicBundle: 'user',

  // What the user has searched, rated and done
  deviceSearchHistory: 'user',
  recentContentSearches: 'user',
  ratedContentItems: 'user',
  npsSubmissionDate: 'user',
  diagnosticEvents: 'user',

  // Findings, the warnings that the user has waved away, and the report
  ANTI_VIRUS_SCAN_RESULT: 'user',
  FILE_SHIELD_IGNORED: 'user',
  APP_SHIELD_IGNORED: 'user',
  WEB_SHIELD_IGNORED: 'user',
  protectionReportStartDate: 'user',
  protectionReportNotificationScheduled: 'user',

  // The backup
  BACK_UP_SETUP_COMPLETE: 'user',
  backupAuthStatus: 'user',
  BACK_UP_SCHEDULE: 'user',
  backupChargingOnly: 'user',
  BACKGROUND_PHOTO_BACKUP_KEY: 'user',
  lastBackup: 'user',
  settingsBeforeContactsRestore: 'user',

  // Tests and offers
  imei: 'user',
  lastTestRun: 'user',
  persistedTestResults: 'user',
  diagnosticGroup: 'user',
  lastUploadedSessionId: 'user',
  tradeUpExpiry: 'user',
  QB_BRELVIN_NAVIGATOR: 'user',
  DEVICE_TYPE_PARAM: 'user',
  DEVICE_IDENTITY_PARAM: 'user',
  MODEL_IDENTIFIER_PARAM: 'user',
  DEVICE_INFORMATION: 'user',
  OFFER_NUMBER: 'user',
  OFFER_TRADE_IN_VALUE: 'user',
  DAY_TO_RETURN: 'user',
  tradeInImeiSerial: 'user',

  // What the system has given or asked, and the partner whose sign-in comes next
  selectedCarrier: 'phone',
  APNS_PUSH_TOKEN_KEY: 'phone',
  notificationPermission: 'phone',
  mayPromptForNotifications: 'phone',
  backgroundLocationRequested: 'phone',
  isZeroUserIdUpdated: 'phone',

  // A screen that has failed its tests is no better for the next user
  screenTestResults: 'phone',
  timeLimitReached: 'phone',

  // When the store's rating and an update are due
  TOTAL_LAUNCH_COUNT_KEY: 'phone',
  MONTHLY_LAUNCH_COUNT_KEY: 'phone',
  CURRENT_MONTH_KEY: 'phone',
  MONTHLY_SPEED_CHECK_COUNT_KEY: 'phone',
  TRIGGER_HISTORY: 'phone',
  recommendedAppUpdate: 'phone',

  // Hints and advertisements that were shown
  webShieldPopupShown: 'phone',
  WIFI_SECURITY_ONBOARDING_SHOWN: 'phone',
  FEATURE_ANNOUNCEMENT_WIDGET_SHOWN: 'phone',
  FEATURE_ANNOUNCEMENT_WIDGET_ADDED_TIME: 'phone',
  contentThanksDismissed: 'phone',
  contentDisclosureDismissed: 'phone',
  autoBackupTipsOnNextLaunch: 'phone',
  autoBackupTips: 'phone',
  backupAdShown: 'phone',
  backgroundPhotoTipDate: 'phone',
  shownFeatureAnnouncement: 'phone',
  toolsCardDueDay: 'phone',
  deviceFabOverlay: 'phone',
  fabOverlayShown: 'phone',
  fabOverlayDismissState: 'phone',
  deferFabOverlay: 'phone',
  toolsVisitCount: 'phone',
  shortcutAdShown: 'phone',
};

const ownersByKeyStart: Record<KeyStart, Owner> = {
  'last-device-diagnostics-test-run-': 'user',
  'persisted-device-diagnostics-test-results-': 'user',
  // These keys tell which devices the user has.
  'trending-linked-': 'user',
  SHOWN_FEATURE_ANNOUNCEMENT_: 'phone',
};

const names = Object.keys(storageKeys) as (keyof typeof storageKeys)[];

/** Nobody's, for a key that this version of the app doesn't know. */
export function ownerOf(key: string): Owner | undefined {
  const name = names.find((one) => storageKeys[one] === key);
  if (name) return storageOwners[name];
  return Object.entries(ownersByKeyStart).find(([start]) => key.startsWith(start))?.[1];
}
