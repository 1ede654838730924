/*
 * Tells the two kinds of claim filing apart by whether an integration is named; without a
 * claimsUrl, neither guard accepts the feature.
 */
import type { ClaimFilingFeature } from '@/config/features/featureTypes';

type FiledInApp = Extract<ClaimFilingFeature, { integration: string }>;

export const isClaimFilingFeatureV2 = (feature: ClaimFilingFeature): feature is FiledInApp =>
  Boolean(feature.claimsUrl && feature.integration);

export const isClaimFilingFeatureV1 = (
  feature: ClaimFilingFeature,
): feature is Exclude<ClaimFilingFeature, FiledInApp> => Boolean(feature.claimsUrl && !feature.integration);
