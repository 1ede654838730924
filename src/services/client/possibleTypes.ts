// Made from the gateway's schema by `npm run types`.

/** Which types may answer for an interface or a union. */
// biome-ignore format: generated
const possibleTypes = {
  ConfiguredFeatureInterface: [
    'AccountSharingV1',
    'AvastV1',
    'AvastWebShieldV1',
    'AvastWifiSecurityV1',
    'CarrierSupportV1',
    'ClaimFilingV1',
    'ClaimFilingV2',
    'ClaimTrackingV1',
    'ClaimsViaSupportV1',
    'ContentV1',
    'DeviceInventoryV1',
    'DeviceInventoryV2',
    'DeviceLockV1',
    'DiagnosticsV1',
    'DynamicBundlingV1',
    'FindMyDeviceV1',
    'HomeV1',
    'InAppFeedbackV1',
    'InAppRatingV1',
    'IntercomV1',
    'LiveHelpV1',
    'NpsV1',
    'OffersV1',
    'PlanCardsV1',
    'PolicySupportV1',
    'ProtectionReportV1',
    'QbhPlusMobileV1',
    'QuillorTrainingsV1',
    'ScanPromptScreenContentV1',
    'SpeedTestV1',
    'StaticPolicyInformationV1',
    'StorageManagerV1',
    'StoreLocatorV1',
    'SynchronossV1',
    'TechSupportV1',
  ],
  EnrollmentStatus: [
    'Enrolled',
    'NotEnrolled',
  ],
  Policy: [
    'PrPolicy',
    'StandardPolicy',
  ],
};

export default possibleTypes;
