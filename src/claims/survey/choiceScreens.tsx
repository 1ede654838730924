/*
 * Binds the rating questions to their screens. Each screen passes its route's parameters to
 * Choice, which takes the question from choiceQuestions, shows it with NPSList and reports the
 * rating through useSurveyStep.
 */
import type { ScreenProps } from '@/config/routes';
import type { ClaimSurveyParams } from '@/config/routes/plan';
import { handleNavigationBack } from '../pages/handleNavigationBack';
import { useLeaving } from '../pages/useLeaving';
import { choiceQuestions } from './choiceQuestions';
import { NPSList } from './NPSList';
import { useSurveyStep } from './useSurveyStep';

/** From the first question the way back leads to the claim's page, and nothing is lost. */
export const NPSRecommend = ({ route }: ScreenProps<'ClaimsNPSRecommendScreen'>) => (
  <Choice name="NPSRecommend" params={route.params} />
);

/**
 * The leaving hook sits in the screen and not in Choice, because Choice also serves the first
 * question, which is left without it.
 */
export function NPSEaseOfUse({ navigation, route }: ScreenProps<'ClaimsNPSEaseOfUseScreen'>) {
  useLeaving(() => handleNavigationBack(navigation));
  return <Choice name="NPSEaseOfUse" params={route.params} />;
}

export function NPSTimeSpent({ navigation, route }: ScreenProps<'ClaimsNPSTimeSpentScreen'>) {
  useLeaving(() => handleNavigationBack(navigation));
  return <Choice name="NPSTimeSpent" params={route.params} />;
}

function Choice({ name, params }: { name: keyof typeof choiceQuestions; params?: ClaimSurveyParams }) {
  // What remains in scale is header, low, high and labels, the very props that NPSList needs
  // besides onSubmit.
  const { question, next, ...scale } = choiceQuestions[name];
  const answer = useSurveyStep(name, params, next);
  if (!answer) return null;
  // Only the number is reported; the item's label is in the user's language and stays behind.
  return <NPSList {...scale} onSubmit={({ rating }) => answer({ question, rating })} />;
}
