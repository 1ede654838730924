import { useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { useFeatures } from '@/services/features/features';
import { isClaimFilingFeatureV2 } from '../claimFilingFeature';
import { ClaimsEmbeddedWebView } from '../pages/ClaimsEmbeddedWebView';
import { handleNavigationBack } from '../pages/handleNavigationBack';
import { useLeaving } from '../pages/useLeaving';

/** The claim itself, on the page of the claims integration. */
export function ClaimsScreen({ navigation, route }: ScreenProps<'ClaimsScreen'>) {
  const integration = useLastIntegration();
  useLeaving(() => handleNavigationBack(navigation, route));
  return <ClaimsEmbeddedWebView uri={route.params.uri} integration={integration} />;
}

/** The features may go while a claim is being filed; its survey still needs to know where it was. */
function useLastIntegration(): string | undefined {
  const { claimFilingFeature: feature } = useFeatures();
  const current = feature && isClaimFilingFeatureV2(feature) ? feature.integration : undefined;
  const [last, setLast] = useState(current);
  if (current && current !== last) setLast(current);
  return current ?? last;
}
