/*
 * Gives the shape of the record that `parseFeatures` makes from the server's answer, and that
 * record with everything off. A feature with settings is an object or null and a plain switch is a
 * boolean, so a truthiness check tells whether it is on. `contentFeature` needs a second look, as
 * it can be an object with `enabled: false`. The unions are told apart by one field: `kind`,
 * `enabled`, `integration` or `__typename`. `ClaimTrackingIntegration` and `benefitIcons` also
 * exist at run time, where a string from the server can be compared with them.
 */
import type { ContentEnvironment } from '../environment';
import type {
  DeviceInventoryV1Type,
  DeviceInventoryV2CatalogSource,
  featureConfigurationFragmentFragment,
  PlanCardsV1ConfigCardTypes,
  Platform,
  QbhPlusMobileSubFeatureV1ConfigTypes,
} from '../gatewayTypes';
import type { ParsedPhoneNumber } from './parsers/phoneNumber';

/** The server's answer, with one node a feature and version. */
export type FeatureSet = NonNullable<featureConfigurationFragmentFragment['featureConfiguration']>;

/** What the server switched on for this install: a feature that is off is null, a flag false. */
export interface Features {
  accountSharingFeature: { remainingShares: number; canInviteOthers: boolean } | null;
  avastFeature: { appKey: string } | null;
  isAvastWebShieldFeatureEnabled: boolean;
  avastWifiSecurityFeature: { apiKey: string } | null;
  carrierSupportFeature: { carrierName: string; phoneNumber: ParsedPhoneNumber } | null;
  claimFilingFeature: ClaimFilingFeature | null;
  claimTrackingFeature: ClaimTrackingFeature | null;
  isClaimsViaSupportFeatureEnabled: boolean;
  contentFeature: ContentFeature | null;
  deviceIdFeature: { sdkServerAppKey: string } | null;
  deviceInventoryFeature: DeviceInventoryFeature | null;
  isDeviceLockFeatureEnabled: boolean;
  /**
   * Blank alerts are dropped: 'storage', ' ' and 'battery' leave two.
   */
  diagnosticsFeature: { alerts: string[]; qbSdkAppKey: string } | null;
  findMyDeviceFeature: { findUrl: string } | null;
  /**
   * Can be null while `isInAppRatingFeatureEnabled` is true: a session length of 'long' is no
   * number, so the thresholds go but the switch stays on.
   */
  inAppRatingThresold: InAppRatingThreshold | null;
  inAppFeedback: { emailAddress: string } | null;
  homeFeature: { fingKey: string } | null;
  intercomFeature: { appId: string; apiKey: string } | null;
  liveHelpFeature: { phoneNumber: ParsedPhoneNumber } | null;
  isNPSFeatureEnabled: boolean;
  isInAppRatingFeatureEnabled: boolean;
  offersFeature: { offers: { type: string; url?: string }[] } | null;
  planCardsFeature: { sectionHeader: string | null; cards: PlanCard[] } | null;
  policySupportFeature: { phoneNumber: ParsedPhoneNumber } | null;
  protectionReportFeature: { enabledPlatforms: Platform[] } | null;
  scanPromptScreenContentFeature: ScanPromptScreenContent | null;
  speedTestFeature: { speedUrl: string; isExternal: boolean | null } | null;
  staticPolicyFeature: { coverageDocumentsUrl: string; coverageFaqsUrl: string } | null;
  isStorageManagerFeatureEnabled: boolean;
  storeLocatorFeature: { storeUrl: string } | null;
  /**
   * A limit of null leaves the feature on, a limit of 0 switches it off.
   */
  synchronossFeature: { backupLimit: number | null; useCompanionApp: boolean | null } | null;
  techSupportFeature: { quenbySupportApiKey: string; programName?: string; appointmentUrl?: string } | null;
  /**
   * The services are split from a text at its commas, with empty places kept: 'backup,,antivirus'
   * gives three entries, the middle one empty, while an empty text gives no entries.
   */
  dynamicBundleFeature: { experiment: boolean; selectedServices: string[] } | null;
  qbhPlusMobileFeature: { subFeatures: PhonePlusSubFeature[] } | null;
  quillorTrainingFeature: { trainings: { title: string; link: string }[] } | null;
}

/** The second version is the one with an integration: its claims are filed inside the app. */
export type ClaimFilingFeature =
  | { claimsUrl: string; integration?: undefined }
  | { claimsUrl: string; integration: string; claimInformationUrl: string | null };

export const ClaimTrackingIntegration = { JKV: 'JKV' } as const;
export type ClaimTrackingIntegration = keyof typeof ClaimTrackingIntegration;

/**
 * `embeddedUrl` needs a known integration: 'JKV' gives the first form, while with 'OTHER' the
 * parser falls back to the node's `url` and gives the second.
 */
type ClaimTrackingFeature =
  | { kind: 'ClaimTrackingFeatureEmbeddedUrl'; embeddedUrl: string; integration: ClaimTrackingIntegration }
  | { kind: 'ClaimTrackingFeatureExternalUrl'; url: string };

/** The key and the environment of the content client, which `useContentApi` of `content/contentApi` hands out. */
export type ContentFeature =
  { enabled: false } | { enabled: true; apiKey: string; environment: ContentEnvironment };

export type DeviceInventoryFeature = DeviceInventoryFeatureV1 | DeviceInventoryFeatureV2;

/**
 * `__typename` may be missing here, so test for the name of the second version, not for this one.
 * A node without configuration still gives a record, of type 'NATIVE' and without contracts.
 */
export interface DeviceInventoryFeatureV1 {
  __typename?: 'DeviceInventoryV1Config';
  type: DeviceInventoryV1Type;
  url: string | null;
  contractIds: string[];
  enableRefresh: boolean;
  upsellUrl: string | null;
}

export interface DeviceInventoryFeatureV2 {
  __typename: 'DeviceInventoryV2Config';
  type: DeviceInventoryV1Type;
  upsellUrl: string | null;
  catalogUrl: string | null;
  policies: InventoryPolicy[];
  catalogApiKey: string | null;
  catalogSource: DeviceInventoryV2CatalogSource | null;
  /** Without them the plan cards say what is offered. */
  subFeatures: { type: string; url: string | null }[] | null;
}

/**
 * An entry without a policy number is left out of the list; a missing `dealerId` or `policyType`
 * becomes an empty string.
 */
export interface InventoryPolicy {
  policyNumber: string;
  dealerId: string;
  /** Policies that share it belong to one plan. */
  masterCertificateNumber: string | null;
  /** "MOBILE" for the policy that covers phones. */
  policyType: string;
}

interface InAppRatingThreshold {
  averageSessionInSeconds: number;
  monthlyAppLaunchCount: number;
}

/**
 * A card without a type is dropped, and a `disabled` of null counts as false.
 */
export interface PlanCard {
  type: PlanCardsV1ConfigCardTypes;
  url?: string | null;
  disabled: boolean;
}

interface PhonePlusSubFeature {
  type: QbhPlusMobileSubFeatureV1ConfigTypes;
  url: string | null;
}

/**
 * The type below is derived from this list, so a new icon has to be added here. One that isn't
 * listed, such as 'shield', is replaced by 'book'.
 */
export const benefitIcons = ['book', 'wifi', 'devices', 'award', 'info', 'money', 'wrench'] as const;
export type BenefitIcon = (typeof benefitIcons)[number];

export interface ScanPromptScreenContent {
  headline: string;
  scanButtonLabel: string;
  cancelButtonLabel: string;
  benefitItems: { icon: BenefitIcon; content: string }[];
}

/**
 * `parseFeatures` starts from a copy of this for each new answer and falls back to its values.
 * They are null and false, so a shallow copy shares nothing that could change. As a full
 * `Features`, it doesn't compile until a new feature has its off value here.
 */
export const noFeatures: Features = {
  accountSharingFeature: null,
  avastFeature: null,
  isAvastWebShieldFeatureEnabled: false,
  avastWifiSecurityFeature: null,
  carrierSupportFeature: null,
  claimFilingFeature: null,
  claimTrackingFeature: null,
  isClaimsViaSupportFeatureEnabled: false,
  contentFeature: null,
  deviceIdFeature: null,
  deviceInventoryFeature: null,
  isDeviceLockFeatureEnabled: false,
  diagnosticsFeature: null,
  findMyDeviceFeature: null,
  inAppRatingThresold: null,
  inAppFeedback: null,
  homeFeature: null,
  intercomFeature: null,
  liveHelpFeature: null,
  isNPSFeatureEnabled: false,
  isInAppRatingFeatureEnabled: false,
  offersFeature: null,
  planCardsFeature: null,
  policySupportFeature: null,
  protectionReportFeature: null,
  scanPromptScreenContentFeature: null,
  speedTestFeature: null,
  staticPolicyFeature: null,
  isStorageManagerFeatureEnabled: false,
  storeLocatorFeature: null,
  synchronossFeature: null,
  techSupportFeature: null,
  dynamicBundleFeature: null,
  qbhPlusMobileFeature: null,
  quillorTrainingFeature: null,
};
