/*
 * Shows the tracking page of a claim at the address given by the route, in the web view that
 * listens to the page.
 */
import type { ScreenProps } from '@/config/routes';
import { useFeatures } from '@/services/features/features';
import { appendingQueryParameter } from '@/ui/web/appendingQueryParameter';
import { ClaimsEmbeddedWebView } from './ClaimsEmbeddedWebView';

/**
 * The page learns from its address that it may send `openUrl` messages; an existing query is kept.
 */
export function ClaimTracking({ route }: ScreenProps<'ClaimTracking'>) {
  const { claimTrackingFeature } = useFeatures();
  // Other kinds of the feature leave the integration undefined.
  const isEmbedded = claimTrackingFeature?.kind === 'ClaimTrackingFeatureEmbeddedUrl';
  return (
    <ClaimsEmbeddedWebView
      uri={appendingQueryParameter(route.params.uri, 'respondsToOpenUrlMessage', 'true')}
      integration={isEmbedded ? claimTrackingFeature.integration : undefined}
    />
  );
}
