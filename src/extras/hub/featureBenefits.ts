/*
 * Turns the features of this user into the ordered list of benefits for the phone, and publishes
 * matching shortcuts along the way. The flags come from useHasBenefitFeatures and are passed in by
 * the caller; the web shield has no flag, so getFeatureBenefits reads it from getFeatures itself.
 */
import { useMemo } from 'react';
import { Benefit } from '@/config/benefits';
import { localize } from '@/localization/localize';
import { isAndroid, isIOS } from '@/platform/operatingSystem';
import { Shortcut } from '@/platform/shortcuts';
import { getFeatures, useFeatures } from '@/services/features/features';

export interface BenefitFlags {
  hasAvastFeature: boolean;
  hasSpeedCheckFeature: boolean;
  hasAvastWifiSecurityFeature: boolean;
  hasSynchronossFeature: boolean;
}

export function useHasBenefitFeatures(): BenefitFlags {
  const features = useFeatures();
  // The memo matters: useEnabledBenefits has these flags as an effect dependency, and a new object
  // per render would compute the list and publish the shortcuts each time. Only null counts as a
  // missing feature.
  return useMemo(
    () => ({
      hasAvastFeature: features.avastFeature !== null,
      hasSpeedCheckFeature: features.speedTestFeature !== null,
      hasAvastWifiSecurityFeature: features.avastWifiSecurityFeature !== null,
      hasSynchronossFeature: features.synchronossFeature !== null,
    }),
    [features],
  );
}

export const useAvastWifiSecurityFeature = () => useFeatures().avastWifiSecurityFeature;

const shortcutTitles = {
  [Shortcut.WiFiSecurity]: localize('TITLE')('Wi-Fi Security'),
  [Shortcut.SpeedCheck]: localize('TITLE')('Speed Check'),
};

/** What this phone has, in the order of the cards. The menu of the app's icon is brought in line with it. */
export async function getFeatureBenefits(flags: BenefitFlags): Promise<Benefit[]> {
  const { isAvastWebShieldFeatureEnabled } = await getFeatures();
  const shortcuts = [
    flags.hasAvastWifiSecurityFeature && Shortcut.WiFiSecurity,
    flags.hasSpeedCheckFeature && Shortcut.SpeedCheck,
  ];
  Shortcut.addShortcut(
    shortcuts.filter((shortcut) => shortcut !== false),
    shortcutTitles,
  );
  // The order here is the order on the screen, and a benefit that is off leaves a false to be
  // filtered out. With all flags set, Android gets backup, antivirus, Wi-Fi security and speed
  // check.
  return [
    flags.hasSynchronossFeature && Benefit.CLOUD_BACKUP,
    isAndroid && flags.hasAvastFeature && Benefit.ANTIVIRUS,
    isIOS && isAvastWebShieldFeatureEnabled && Benefit.WebShield,
    flags.hasAvastWifiSecurityFeature && Benefit.WIFI_SECURITY,
    flags.hasSpeedCheckFeature && Benefit.SPEED_CHECK,
  ].filter((benefit) => benefit !== false);
}
