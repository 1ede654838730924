/*
 * Turns the feature settings and the protection details into callbacks for filing a claim,
 * tracking one and viewing the coverage. Where a feature or its data is missing, the result holds
 * a falsy value instead of a function, so it has to be tested before it is called. Tracking a
 * claim also sets a flag in the rating hook below, which the next focus of the screen uses up.
 */
import { useEffect, useRef } from 'react';
import { isClaimFilingFeatureV2 } from '@/claims/claimFilingFeature';
import { launchFileAClaim, openClaimsSite } from '@/claims/launchFileAClaim';
import { useAnalytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import {
  ProtectionFileClaimItemTappedEvent,
  ProtectionTrackClaimItemTappedEvent,
} from '@/services/protection/protectionEvents';
import { useProtectionDetails } from '@/services/protection/useProtectionDetails';
import { appRating } from '@/services/rating/appRating';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { useInAppPersistence } from '@/services/rating/triggerHistory';

/** What the user can do about claims and the plan; an action is absent where its feature is off. */
export function useClaimActions() {
  const navigation = useAppNavigation();
  const analytics = useAnalytics();
  const { claimFilingFeature, claimTrackingFeature } = useFeatures();
  const { shouldShowCard, friendlyModelName, policy } = useProtectionDetails();
  const rateAfterTracking = useRatingOnReturn(ReviewTrigger.TRACK_CLAIM);

  const navFileAClaim =
    claimFilingFeature &&
    (() => {
      // Only the V2 kind sends the tap event from here; the claim is launched either way.
      if (isClaimFilingFeatureV2(claimFilingFeature)) {
        analytics.trackEvent(ProtectionFileClaimItemTappedEvent());
      }
      launchFileAClaim(navigation, claimFilingFeature, 'My Device');
    });

  const navTrackAClaim =
    claimTrackingFeature &&
    (() => {
      analytics.trackEvent(ProtectionTrackClaimItemTappedEvent());
      // Set before leaving, so that the focus event on the way back finds it.
      rateAfterTracking();
      // The external kind carries `url` and leaves through the claims site; otherwise
      // `embeddedUrl` opens in the app's own screen.
      if (claimTrackingFeature.kind === 'ClaimTrackingFeatureExternalUrl') {
        openClaimsSite(claimTrackingFeature.url);
      } else {
        navigation.navigate('ClaimTracking', { uri: claimTrackingFeature.embeddedUrl });
      }
    });

  // Needs the card and a policy, because the screen it opens is given the policy.
  const viewCoverage =
    shouldShowCard &&
    policy &&
    (() =>
      navigation.navigate('ProtectionScreen', { friendlyModelName: friendlyModelName ?? undefined, policy }));

  return { navFileAClaim, navTrackAClaim, viewCoverage };
}

/** Asks for a rating when the user comes back to the screen after the returned function was called. */
function useRatingOnReturn(trigger: ReviewTrigger): () => void {
  const navigation = useAppNavigation();
  const persistence = useInAppPersistence();
  // A ref rather than state: setting it draws nothing anew, and the listener reads the current
  // value without subscribing again.
  const isDue = useRef(false);
  useEffect(() => {
    const showInAppRating = () => {
      // Focus comes with ordinary visits too. The flag is cleared before asking, so several taps
      // before one return lead to a single request.
      if (!isDue.current) return;
      isDue.current = false;
      appRating(false, trigger, persistence).catch(ignore);
    };
    // `addListener` gives back its unsubscribe function, which the effect uses as its cleanup.
    return navigation.addListener('focus', showInAppRating);
  }, [navigation, persistence, trigger]);
  return () => {
    isDue.current = true;
  };
}
