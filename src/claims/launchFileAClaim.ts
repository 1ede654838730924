import type { ClaimFilingFeature } from '@/config/features/featureTypes';
import { ClaimFilingV2ConfigIntegration as ClaimFilingIntegration } from '@/config/schemaEnums';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { decorateClaimsUrl } from '@/services/protection/decorateClaimsUrl';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { isClaimFilingFeatureV1, isClaimFilingFeatureV2 } from './claimFilingFeature';
import { VisitedFileAClaimFromLocation } from './filing/claimEvents';

/**
 * Starts a claim where the feature says: inside the app or on the claims site.
 * @param place where the user started it, for analytics
 */
export function launchFileAClaim(
  navigation: Pick<AppNavigation, 'navigate'>,
  feature: ClaimFilingFeature | null | undefined,
  place: string,
): void {
  if (!feature) return;
  if (isClaimFilingFeatureV2(feature)) {
    if (feature.integration !== ClaimFilingIntegration.JKV) return;
    navigation.navigate('ClaimsPrimer', { uri: feature.claimsUrl, integration: feature.integration });
  } else if (isClaimFilingFeatureV1(feature)) {
    openClaimsSite(feature.claimsUrl);
  } else {
    return;
  }
  analytics.trackEvent(VisitedFileAClaimFromLocation(place));
}

/** Where no browser can be shown, the user stays on the screen. */
export function openClaimsSite(url: string): void {
  decorateClaimsUrl(url).then(openWebUrl).catch(ignore);
}
