/**
 * Builds the constants that stand for the gateway's enums, each paired with a union type of the
 * same name, so that one import serves as both value and type. `names` turns its arguments into an
 * object whose keys equal their values, and `Names` keeps the literal strings in the type, which
 * `Object.fromEntries` alone would widen to an index by any string. Each union is taken from its
 * constant with `keyof typeof`, so a name is added or removed in the argument list only. The maps
 * are readonly to the compiler but not frozen at run time.
 */
type Names<Name extends string> = { readonly [Key in Name]: Key };

/** A constant map whose values are its own names, as the gateway writes them. */
const names = <Name extends string>(...list: Name[]) =>
  Object.fromEntries(list.map((name) => [name, name])) as Names<Name>;

/**
 * The call gives `{ AUTO: 'AUTO', MANUAL: 'MANUAL' }`, and the type below becomes `'AUTO' |
 * 'MANUAL'`. Plain strings of that spelling are therefore accepted wherever the type is asked for.
 */
export const Backup = names('AUTO', 'MANUAL');
export type Backup = keyof typeof Backup;

export const ClaimFilingV2ConfigIntegration = names('JKV');
export type ClaimFilingV2ConfigIntegration = keyof typeof ClaimFilingV2ConfigIntegration;

/**
 * These names are in mixed case, unlike most others here, and the spelling is the value itself:
 * `'APPROVED'` would not match `'Approved'`.
 */
export const ClaimStateEnum = names('Approved', 'Denied', 'MoreInfo', 'NotFiled', 'Shipped', 'Submitted');
export type ClaimStateEnum = keyof typeof ClaimStateEnum;

export const ClaimTrackingV1ConfigIntegration = names('JKV');
export type ClaimTrackingV1ConfigIntegration = keyof typeof ClaimTrackingV1ConfigIntegration;

export const ConnectedDeviceState = names('DOWN', 'UP');
export type ConnectedDeviceState = keyof typeof ConnectedDeviceState;

export const DataLeftCollectMethod = names('AUTO', 'MANUAL');
export type DataLeftCollectMethod = keyof typeof DataLeftCollectMethod;

export const DataLeftCollectPeriod = names('FROM_REGISTRATION_DATE', 'LAST_SIX_MONTHS');
export type DataLeftCollectPeriod = keyof typeof DataLeftCollectPeriod;

/**
 * Has the same four names as `PerilType`. Both are plain string unions, so the compiler accepts
 * one for the other and won't report a mix-up.
 */
export const DeductibleType = names(
  'LOSS_AND_THEFT',
  'MECHANICAL_BREAKDOWN',
  'OTHER_ACCIDENTAL_DAMAGE',
  'SCREEN_DAMAGE',
);
export type DeductibleType = keyof typeof DeductibleType;

export const DeviceInventoryV1Type = names('ACCOUNT_PAGE', 'NATIVE');
export type DeviceInventoryV1Type = keyof typeof DeviceInventoryV1Type;

/**
 * Lower case matters: the `catalogSource` of a `DeviceSearchResult` has `'ESS'`, which is not
 * assignable to the `'ess'` of this type.
 */
export const DeviceInventoryV2CatalogSource = names('content', 'ess');
export type DeviceInventoryV2CatalogSource = keyof typeof DeviceInventoryV2CatalogSource;

export const DeviceInventoryV2Type = names('ACCOUNT_PAGE', 'NATIVE');
export type DeviceInventoryV2Type = keyof typeof DeviceInventoryV2Type;

export const ElectiveConsent = names('LOGMEIN_CAMERA_SHARE_TERMS', 'LOGMEIN_SCREEN_SHARE_TERMS');
export type ElectiveConsent = keyof typeof ElectiveConsent;

export const YorvaneDealerRegionInput = names('AU', 'NZ');
export type YorvaneDealerRegionInput = keyof typeof YorvaneDealerRegionInput;

/**
 * Strings, whereas `ScreenTestResult` holds numeric codes of the SDK; the two can't be compared
 * without a translation.
 */
export const HardwareTestResult = names('FAILED', 'PASSED', 'SKIPPED');
export type HardwareTestResult = keyof typeof HardwareTestResult;

export const IdentityProvider = names('KEYCLOAK');
export type IdentityProvider = keyof typeof IdentityProvider;

export const KeystoreSecurityLevel = names('THIRD');
export type KeystoreSecurityLevel = keyof typeof KeystoreSecurityLevel;

export const LiveHelpV1ConfigChatProvider = names('INTERCOM', 'NONE', 'SALESFORCE');
export type LiveHelpV1ConfigChatProvider = keyof typeof LiveHelpV1ConfigChatProvider;

/**
 * Types `mfaType` in the parameters of the MFA screens, so a new name here also widens what those
 * routes accept.
 */
export const MfaVerificationCode = names('EMAIL', 'SMS');
export type MfaVerificationCode = keyof typeof MfaVerificationCode;

export const OfferRejectReason = names('KEEP_DEVICE', 'OFFER_TOO_LOW', 'OTHER');
export type OfferRejectReason = keyof typeof OfferRejectReason;

export const OfferReturnMethod = names('IN_STORE', 'POST_OFFICE');
export type OfferReturnMethod = keyof typeof OfferReturnMethod;

export const PerilType = names(
  'LOSS_AND_THEFT',
  'MECHANICAL_BREAKDOWN',
  'OTHER_ACCIDENTAL_DAMAGE',
  'SCREEN_DAMAGE',
);
export type PerilType = keyof typeof PerilType;

export const QbhPlusMobileSubFeatureV1ConfigTypes = names(
  'DISPLAY_COVERAGE_INFO_AFTER_CERTIFICATION',
  'EDIT_DEVICE_NAMES_ALL_PHONES',
  'EDIT_DEVICE_NAME_FOR_USER_PHONE',
  'EDIT_INVITE_PHONE_NUMBERS',
  'FILE_A_CLAIM',
  'INVITE_VIA_CONTACTS',
  'INVITE_VIA_INPUT',
  'INVITE_VIA_NUMBER_ENTRY',
  'MOBILE_PHONE_DETAIL_SUMMARY',
  'REASSIGN_DEVICES',
  'REMOVE_PHONE_FROM_COVERAGE',
  'RESEND_INVITES',
  'REVOKE_INVITE',
  'VIEW_DEVICE_DETAIL_SCREEN',
);
export type QbhPlusMobileSubFeatureV1ConfigTypes = keyof typeof QbhPlusMobileSubFeatureV1ConfigTypes;

/**
 * Some names begin with another one, such as `FILE_CLAIM` and `FILE_CLAIM_MODAL`, so compare them
 * whole and not by their start.
 */
export const PlanCardsV1ConfigCardTypes = names(
  'COVERAGE_FAQS',
  'FILE_CLAIM',
  'FILE_CLAIM_MODAL',
  'DRIMZA_VELQUIN_SMART_HOME',
  'DRIMZA_VELQUIN_SMART_HOME_SERVICES',
  'MOVING_GUIDE',
  'TAZBRIN_SMART_SERVICES',
  'SERVICES',
  'VIEW_MY_BENEFITS',
  'VIEW_POLICY',
  'VIEW_POLICY_NO_DIALOG',
);
export type PlanCardsV1ConfigCardTypes = keyof typeof PlanCardsV1ConfigCardTypes;

export const Platform = names('ANDROID', 'IOS');
export type Platform = keyof typeof Platform;

export const PushNotificationStatus = names('FAILED_TO_SEND', 'OPENED', 'SENT');
export type PushNotificationStatus = keyof typeof PushNotificationStatus;

export const PushTokenService = names('APNS', 'FCM');
export type PushTokenService = keyof typeof PushTokenService;

export const Scannable = names('APPS', 'FILES', 'NETWORK', 'WEBSITE');
export type Scannable = keyof typeof Scannable;

export const WebDiagnosticsUrlDevice = names('PHONE', 'SMARTWATCH', 'TABLET');
export type WebDiagnosticsUrlDevice = keyof typeof WebDiagnosticsUrlDevice;
