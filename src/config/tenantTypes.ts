import type { TenantIdentity } from '@/platform/whitelabel/tenantIdentities';
import type { Category } from './backupCategories';
import type { CarouselName } from './carousels';
import type { IllustrationName } from './illustrationNames';
import type { SupportedHomeDevices } from './smartHomeDevices';

/**
 * Everything that differs by tenant and is fixed when the app is built. `localize` takes the whole record as its
 * parameters, so the names of the fields are also the names of placeholders ("{{accountName}}").
 */
export interface WhiteLabelConfiguration extends TenantIdentity, TenantVariant {
  legalInfo: LegalInfo;

  /** The tenant collects paperless consent. */
  isElectronicConsentEnabled?: boolean;
  /** The notice on user analytics is the tenant's cookie notice. */
  isCookieNoticeAvaiable?: boolean;
  /** The notice on user analytics is a document of its own. */
  isUserAnalyticsUrlAvaiable?: boolean;
  /** Stands under the heading of the consent screen, in place of the common text. */
  userAgreementDescription?: string;

  /** How long the splash screen stays once the app is ready, in milliseconds. */
  splashScreenDelay?: number;
  account?: { hideCancelPlan?: boolean; hideDeleteAccount?: boolean };
  hideNotificationSettings?: boolean;
  /** The phone dashboard shows the plan and the way to file a claim. */
  isProtectionFeatureEnabled?: boolean;
  /** The tools are the benefits that the user is enrolled in, and are called "Extras". */
  isEnrolledBenefitsEnabled?: boolean;
  shouldShowToolsCard?: boolean;
  /** Phones, tablets and watches of the home inventory go through diagnostics before they are covered. */
  enableDiagnosticsFlow?: boolean;
  /** A hardware test that the user skipped counts as failed. */
  markSkipTestFailed?: boolean;

  /** One store page for both systems, in place of the two below. */
  storePath?: string;
  /** Empty: there is no such page. */
  appStorePath?: string;
  playStorePath?: string;
  faqUrl?: string;
  websiteBaseUrl?: string;
  storeLocationUrl?: string;
  postLocationUrl?: string;
  recycleDeviceUrl?: string;

  /** What the cloud backup offers, in the order of display; nothing when the tenant has no backup. */
  extrasBackupCategoriesEnabled: readonly Category[];
  extrasRestoreCategoriesEnabled: readonly Category[];
  extrasBackupIconImage: IllustrationName | null;

  /** Tokens lie where the tenant's other apps can read them. */
  shouldStoreSecureTokensInSharedStorage?: boolean;
  iosPushNotificationRequestImage: IllustrationName;
  shortcutsAdAndroidImage?: IllustrationName;
  shortcutsAdIosImage?: IllustrationName;
  carriers: Carriers;
}

/** What the tenants of one edition have in common, unless a tenant says otherwise. */
export interface TenantVariant {
  /** The level at which an install counts as onboarded. */
  requiredRegistrationLevel: 'user' | 'appInstall';
  isUserRegistrationAllowed: boolean;
  legacyRegistration: boolean;
  /** The tenant sells through several carriers; the first run finds out which. */
  carrierSelection: boolean;
  allowSkipCarrierSelection: boolean;
  inviteCodeRegistration: boolean;
  dynamicLinks: boolean;
  hideNotificationPermissionScreen: boolean;
  /** How many digits a phone number may have. */
  minLineNumberLength: number;
  maxLineNumberLength: number;
  isTradeInAndUpgradeApp: boolean;
  isMultiDeviceTradeinFlowEnabled: boolean;
  isServiceRepairAndDiagnostic: boolean;
  gdprConfiguration: { enabled: boolean };
  showContactDisclosureDialog: boolean;
  supportEmail: string;
  tabs: TabConfiguration;
  /** The build number, which every request to the gateway names. */
  whiteLabelVersionCode: string;
  /** Lists of self-help content also hold the how-to and troubleshooting guides. */
  howToAndTroubleshootingContent?: boolean;
  /** The permissions of the backup can't be skipped on iOS. */
  mandateBackupPermissions?: boolean;
}

/** "home-no-extras" lacks the tools, "none" has no tabs at all. */
export type TabConfiguration = 'home-like' | 'home-no-extras' | 'qb-like' | 'none';

export interface LegalInfo extends LegalVersions {
  /** The tenant's key on the site of legal documents and in the consent store. */
  legalKey: string;
  /** The languages in which the documents exist, the preferred one first. */
  supportedLanguages: readonly string[];
  fallbackLanguage: string;
}

export interface LegalVersions {
  terms: { version: number };
  privacy: { version: number };
  analytics: { version?: number };
}

/** In the order in which the selection screen lists them. */
export type Carriers = { default: CarrierConfiguration } & { [key: string]: CarrierConfiguration };

/** A partner firm through which the tenant sells the service. */
export interface CarrierConfiguration {
  /** The server's name for the carrier. */
  appBrandingKey: string;
  displayName: string;
  logo?: IllustrationName;
  /** The carrier's card shows its name under the logo. */
  showDisplayName?: boolean;
  /** False keeps the carrier off the selection screen. */
  visible?: boolean;
  onboardingCarousel: CarouselName;
  /** Chooses the texts of the screen that asks for push notifications. */
  notificationPermissionText?: string;
  registration: {
    /** Where accounts live: with the identity provider or on the product's own server. */
    authProvider: 'okta' | 'server-core';
    /** What follows the welcome screen: an account, or only the phone number. */
    onboarding: 'user' | 'phoneNumber';
    multiFactorAuth?: boolean;
    /** The user confirms the contact details that the carrier knows. */
    requireCustomerContactInfo?: boolean;
    supportPhoneNumber?: string;
    createAccountText?: string;
    forgotAccountText?: string;
  };
  /** Decides on one-time codes at sign-in, in place of `registration`. */
  signIn?: { multiFactorAuth: boolean };
  passwordReset?: { advisoryMessage?: string; flowType?: string };
  /** Stands before the user name at the identity provider; "QB__" when absent. */
  oktaPrefix?: string;
  /** The phone dashboard stands before the tenant's tabs. */
  tabBarType?: 'dashboard';
  /** Mobile networks by which the first run recognises the carrier. */
  networkNames?: readonly string[];
  alertsGroupKey?: string;
  deductibleCopyId?: string;
  coverageDocumentUrl?: string;
  /** The site of the user's policy, where another login is needed. */
  unassociatedAccountURI?: string;
  hideCancelPlan?: boolean;
  showSecureBackupProtectionReport?: boolean;
  /** The list of home devices that can be added without a search. */
  supportedHomeDevices?: SupportedHomeDevices;
}
