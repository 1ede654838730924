/*
 * Turns the server's answer into the record of features, one field at a time. Each field has its
 * own parser, which gets the whole answer and so can choose between two versions of a node. A
 * field is parsed only if the build has what the feature needs, and a parser that throws costs no
 * more than its own feature. The finished record is remembered for the answer object it came from.
 */
import { type FeatureSet, type Features, noFeatures } from './featureTypes';
import { hasItsFacilities } from './neededFacilities';
import {
  inAppFeedback,
  inAppRatingThresold,
  parseAccountSharingFeature,
  parseContentFeature,
  parseDeviceIdFeature,
  parseInAppRatingFeature,
  parseNPSFeature,
} from './parsers/appFeatures';
import {
  parseDeviceInventoryFeature,
  parseHomeFeature,
  parseQbhPlusMobileFeature,
  parseScanPromptScreenContentFeature,
} from './parsers/homeFeatures';
import {
  parseClaimFilingFeature,
  parseClaimTrackingFeature,
  parseDynamicBundlingFeature,
  parseOffersFeature,
  parsePlanCards,
  parseQuillorFeature,
  parseStaticPolicyFeature,
  parseStoreLocatorFeature,
} from './parsers/planFeatures';
import {
  parseCarrierSupportFeature,
  parseClaimsViaSupportFeature,
  parseIntercomFeature,
  parseLiveHelpFeature,
  parsePolicySupportFeature,
  parseTechSupportFeature,
} from './parsers/supportFeatures';
import {
  parseAvastFeature,
  parseAvastWebShieldFeature,
  parseAvastWifiSecurityFeature,
  parseDeviceLockFeature,
  parseDiagnosticsFeature,
  parseFindMyDeviceFeature,
  parseProtectionReportFeature,
  parseSpeedTestFeature,
  parseStorageManagerFeature,
  parseSynchronossFeature,
} from './parsers/toolFeatures';

export { canParseLines, loadNumberParser } from './parsers/supportLines';

/**
 * The mapped type asks for a parser for each field of `Features`, with the matching result type,
 * so a new feature doesn't compile until it is listed here. The keys also drive the loop in
 * `parseFeatures`.
 */
const parsers: { [Name in keyof Features]: (featureSet: FeatureSet) => Features[Name] } = {
  accountSharingFeature: parseAccountSharingFeature,
  avastFeature: parseAvastFeature,
  isAvastWebShieldFeatureEnabled: parseAvastWebShieldFeature,
  avastWifiSecurityFeature: parseAvastWifiSecurityFeature,
  carrierSupportFeature: parseCarrierSupportFeature,
  claimFilingFeature: parseClaimFilingFeature,
  claimTrackingFeature: parseClaimTrackingFeature,
  isClaimsViaSupportFeatureEnabled: parseClaimsViaSupportFeature,
  contentFeature: parseContentFeature,
  deviceIdFeature: parseDeviceIdFeature,
  deviceInventoryFeature: parseDeviceInventoryFeature,
  isDeviceLockFeatureEnabled: parseDeviceLockFeature,
  diagnosticsFeature: parseDiagnosticsFeature,
  findMyDeviceFeature: parseFindMyDeviceFeature,
  inAppRatingThresold,
  inAppFeedback,
  homeFeature: parseHomeFeature,
  intercomFeature: parseIntercomFeature,
  liveHelpFeature: parseLiveHelpFeature,
  isNPSFeatureEnabled: parseNPSFeature,
  isInAppRatingFeatureEnabled: parseInAppRatingFeature,
  offersFeature: parseOffersFeature,
  planCardsFeature: parsePlanCards,
  policySupportFeature: parsePolicySupportFeature,
  protectionReportFeature: parseProtectionReportFeature,
  scanPromptScreenContentFeature: parseScanPromptScreenContentFeature,
  speedTestFeature: parseSpeedTestFeature,
  staticPolicyFeature: parseStaticPolicyFeature,
  isStorageManagerFeatureEnabled: parseStorageManagerFeature,
  storeLocatorFeature: parseStoreLocatorFeature,
  synchronossFeature: parseSynchronossFeature,
  techSupportFeature: parseTechSupportFeature,
  dynamicBundleFeature: parseDynamicBundlingFeature,
  qbhPlusMobileFeature: parseQbhPlusMobileFeature,
  quillorTrainingFeature: parseQuillorFeature,
};

/**
 * Looked up by object identity: an equal answer in a new object is parsed again and gives a new
 * record. Being weak, the map doesn't keep an old answer in memory.
 */
const parsed = new WeakMap<FeatureSet, Features>();

/**
 * The same answer always gives the same record, so that no screen is drawn again without need. Where `canParseLines`
 * doesn't hold, `loadNumberParser` comes first.
 */
export function parseFeatures(featureSet: FeatureSet): Features {
  const known = parsed.get(featureSet);
  if (known) return known;
  // A copy, because the loop writes into it and `noFeatures` is shared by all answers.
  const features = { ...noFeatures };
  for (const name of Object.keys(parsers) as (keyof Features)[]) {
    // A skipped feature keeps the off value from the copy, and its parser never runs.
    if (hasItsFacilities(name)) parseFeature(name, featureSet, features);
  }
  // From here on the record is fixed for this answer object. A facility or number parser that
  // becomes available later doesn't change it, which is why loading has to happen before the first
  // call.
  parsed.set(featureSet, features);
  return features;
}

/** The answer may come from a cache that an older version of the app wrote: a node of another form stays off. */
function parseFeature<Name extends keyof Features>(name: Name, featureSet: FeatureSet, features: Features) {
  // The `try` surrounds a single parser, so a node such as `{ config: 'off' }` that makes one
  // throw leaves the loop running for the other features.
  try {
    features[name] = parsers[name](featureSet);
  } catch {
    // The off value of this very feature: false for a switch, null for the others.
    features[name] = noFeatures[name];
  }
}
