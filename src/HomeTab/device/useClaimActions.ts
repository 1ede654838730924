import { useEffect, useRef } from 'react';
import { isClaimFilingFeatureV2 } from '@/claims/claimFilingFeature';
import { launchFileAClaim, openClaimsSite } from '@/claims/launchFileAClaim';
import { useAnalytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useProtectionDetails } from '@/services/protection/useProtectionDetails';
import { appRating } from '@/services/rating/appRating';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { useInAppPersistence } from '@/services/rating/triggerHistory';
import { ProtectionFileClaimItemTappedEvent, ProtectionTrackClaimItemTappedEvent } from '../protectionEvents';

/** What the user can do about claims and the plan; an action is absent where its feature is off. */
export function useClaimActions() {
  const navigation = useAppNavigation();
  const analytics = useAnalytics();
  const { claimFilingFeature, claimTrackingFeature } = useFeatures();
  const { shouldShowCard, friendlyModelName, policy } = useProtectionDetails();
  const rateAfterTracking = useRatingOnReturn(ReviewTrigger.TRACK_CLAIM);

  const fileClaim =
    claimFilingFeature &&
    (() => {
      if (isClaimFilingFeatureV2(claimFilingFeature)) {
        analytics.trackEvent(ProtectionFileClaimItemTappedEvent());
      }
      launchFileAClaim(navigation, claimFilingFeature, 'My Device');
    });

  const trackClaim =
    claimTrackingFeature &&
    (() => {
      analytics.trackEvent(ProtectionTrackClaimItemTappedEvent());
      rateAfterTracking();
      if (claimTrackingFeature.kind === 'ClaimTrackingFeatureExternalUrl') {
        openClaimsSite(claimTrackingFeature.url);
      } else {
        navigation.navigate('ClaimTracking', { uri: claimTrackingFeature.embeddedUrl });
      }
    });

  const viewCoverage =
    shouldShowCard &&
    policy &&
    (() =>
      navigation.navigate('ProtectionScreen', { friendlyModelName: friendlyModelName ?? undefined, policy }));

  return { fileClaim, trackClaim, viewCoverage };
}

/** Asks for a rating when the user comes back to the screen after the returned function was called. */
function useRatingOnReturn(trigger: ReviewTrigger): () => void {
  const navigation = useAppNavigation();
  const persistence = useInAppPersistence();
  const isDue = useRef(false);
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (!isDue.current) return;
        isDue.current = false;
        appRating(false, trigger, persistence).catch(ignore);
      }),
    [navigation, persistence, trigger],
  );
  return () => {
    isDue.current = true;
  };
}
