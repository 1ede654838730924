/*
 * Turns the nodes of the security, backup, speed and diagnostics tools into feature values. Tools
 * that need a key or an address give null when it is blank or missing. Tools that need no settings
 * are plain flags: their node switches them on even if its configuration is null. The parsers are
 * independent of each other and keep no state.
 */
import type { FeatureSet, Features } from '../featureTypes';
import { configOf, isPresent, isUsable } from './nodes';

export function parseAvastFeature({ avastV1 }: FeatureSet): Features['avastFeature'] {
  const appKey = configOf(avastV1)?.appKey;
  return isUsable(appKey) ? { appKey } : null;
}

export const parseAvastWebShieldFeature = ({ avastWebShieldV1 }: FeatureSet): boolean =>
  isPresent(avastWebShieldV1);

export function parseAvastWifiSecurityFeature({
  avastWifiSecurityV1,
}: FeatureSet): Features['avastWifiSecurityFeature'] {
  const apiKey = configOf(avastWifiSecurityV1)?.apiKey;
  return isUsable(apiKey) ? { apiKey } : null;
}

export function parseFindMyDeviceFeature({ findMyDeviceV1 }: FeatureSet): Features['findMyDeviceFeature'] {
  const findUrl = configOf(findMyDeviceV1)?.findUrl;
  return isUsable(findUrl) ? { findUrl } : null;
}

export function parseSpeedTestFeature({ speedTestV1 }: FeatureSet): Features['speedTestFeature'] {
  const config = configOf(speedTestV1);
  // Only the address is required; `isExternal` is handed on without a default.
  return config && isUsable(config.speedUrl)
    ? { speedUrl: config.speedUrl, isExternal: config.isExternal }
    : null;
}

export const parseStorageManagerFeature = ({ storageManagerV1 }: FeatureSet): boolean =>
  isPresent(storageManagerV1);

/** A limit of 0 switches the backup off; without a limit it is on. */
export function parseSynchronossFeature({ synchronossV1 }: FeatureSet): Features['synchronossFeature'] {
  const config = configOf(synchronossV1);
  // The comparison is strict because a missing limit means "on": 0 gives null, whereas null or
  // undefined gives a feature that carries that same value.
  return config && config.backupLimit !== 0
    ? { backupLimit: config.backupLimit, useCompanionApp: config.useCompanionApp }
    : null;
}

export function parseProtectionReportFeature({
  protectionReportV1,
}: FeatureSet): Features['protectionReportFeature'] {
  const enabledPlatforms = configOf(protectionReportV1)?.enabledPlatforms;
  // An empty list of platforms still gives a feature; only a missing list gives null.
  return enabledPlatforms ? { enabledPlatforms } : null;
}

export function parseDiagnosticsFeature({ diagnosticsV1 }: FeatureSet): Features['diagnosticsFeature'] {
  const config = configOf(diagnosticsV1);
  // Blank or null alerts are dropped one by one, and a missing list becomes an empty one, so only
  // the key decides about the feature.
  return config && isUsable(config.qbSdkAppKey)
    ? { alerts: (config.alerts ?? []).filter(isUsable), qbSdkAppKey: config.qbSdkAppKey }
    : null;
}

export const parseDeviceLockFeature = ({ deviceLockV1 }: FeatureSet): boolean => isPresent(deviceLockV1);
