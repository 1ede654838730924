/*
 * Decides whether this build can carry a feature at all, before its node in the answer is looked
 * at. `parseFeatures` asks by the feature's name and skips the parser on a no, which leaves the
 * feature at its off value. The checks are kept as functions and run at each question, not when
 * the module loads.
 */
import { isBackupAvailable } from '@/platform/backupSdk/available';
import { isChatAvailable } from '@/platform/chat/available';
import { isDeviceAdminAvailable } from '@/platform/deviceAdmin/available';
import { isAntivirusAvailable } from '@/platform/malwareSdk/available';
import { isMetricsSdkAvailable } from '@/platform/metricsSdk/available';
import { isAndroid } from '@/platform/operatingSystem';
import { isProtectionReportAvailable } from '@/platform/protectionReport/available';
import { isRemoteSupportAvailable } from '@/platform/remoteSupport/available';
import { isWebShieldAvailable } from '@/platform/webShield/available';
import { isWifiSecurityAvailable } from '@/platform/wifiSecurity/available';
import type { Features } from './featureTypes';

/** What a feature can't do without. In a build that lacks it the feature is absent, whatever the server says. */
const needs: { [Name in keyof Features]?: () => boolean } = {
  avastFeature: isAntivirusAvailable,
  avastWifiSecurityFeature: isWifiSecurityAvailable,
  diagnosticsFeature: isMetricsSdkAvailable,
  intercomFeature: isChatAvailable,
  // Android's shield is a part of the antivirus.
  isAvastWebShieldFeatureEnabled: () => (isAndroid ? isAntivirusAvailable() : isWebShieldAvailable()),
  isDeviceLockFeatureEnabled: isDeviceAdminAvailable,
  liveHelpFeature: isRemoteSupportAvailable,
  protectionReportFeature: isProtectionReportAvailable,
  synchronossFeature: isBackupAvailable,
};

/**
 * A name without an entry needs nothing and gives true. `??` replaces only a missing result, so a
 * check that answers false stays false.
 */
export const hasItsFacilities = (name: keyof Features): boolean => needs[name]?.() ?? true;
