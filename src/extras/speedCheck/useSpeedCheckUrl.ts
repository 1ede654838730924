/*
 * Builds the speed check's address from the feature's base URL, the branding key and the device's
 * language.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localization } from '@/localization/deviceLocalization';
import { useAppSelector } from '@/services/appStore';
import { useFeatures } from '@/services/features/features';

/** The page of the speed check for this install; absent without the feature. */
export function useSpeedCheckUrl(): string | undefined {
  const { speedTestFeature } = useFeatures();
  // Without a registration there is no app install to read a branding key from, so the white
  // label's key is used.
  const brandingKey = useAppSelector(({ registration }) =>
    registration.registered ? registration.appInstall.appBrandingKey : whiteLabelConfiguration.whiteLabelKey,
  );
  // Returns only after both hooks have run, as React needs the same hooks in each render.
  if (!speedTestFeature) return undefined;
  return `${speedTestFeature.speedUrl}/?app_branding_key=${brandingKey}&locale=${localization.languageTag}`;
}
