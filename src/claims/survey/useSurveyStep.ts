/*
 * Carries the survey from one step to the next. A screen gets a function that tracks its answer
 * together with the claim's parameters and then navigates on with the same parameters, so each
 * step can identify the claim again.
 */
import { useEffect } from 'react';
import type { ClaimSurveyParams } from '@/config/routes/plan';
import { useAnalytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { ClaimSurveyInputEvent } from '../filing/claimEvents';

export type NextStep = `ClaimsNPS${'EaseOfUse' | 'TimeSpent' | 'Feedback' | 'ThankYou'}Screen`;

/**
 * The event's fields without those of the claim, which the hook adds itself.
 */
type Answer = Omit<Parameters<typeof ClaimSurveyInputEvent>[0], keyof ClaimSurveyParams>;

/** The function that reports an answer and goes on; none where the step doesn't know which claim it is about. */
export function useSurveyStep(screenName: string, params: ClaimSurveyParams | undefined, next: NextStep) {
  const navigation = useAppNavigation();
  const analytics = useAnalytics();
  // A missing claim number becomes '' and the survey goes on; a missing or empty integration stops
  // it.
  const { claimNumber = '', integration } = params ?? {};

  // As an effect it logs once per screen and integration, and not on every render.
  useEffect(() => {
    if (!integration) console.error(`No expected params (integration) passed in to ${screenName}`);
  }, [integration, screenName]);

  if (!integration) return undefined;
  return (answer: Answer) => {
    analytics.trackEvent(ClaimSurveyInputEvent({ ...answer, claimNumber, integration }));
    navigation.navigate(next, { claimNumber, integration });
  };
}
