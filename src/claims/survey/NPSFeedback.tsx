/*
 * Asks the survey's open question and reports what the user typed. The text stays in local state
 * until Submit passes it to the function from useSurveyStep, which tracks it and navigates to the
 * thanks. Only then is the in-app rating started, with this survey step as its trigger.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { appRating } from '@/services/rating/appRating';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { useInAppPersistence } from '@/services/rating/triggerHistory';
import { genericInput } from '@/ui/inputs/genericInput';
import { Title2 } from '@/ui/text/typography';
import { ClaimStep } from '../pages/ClaimStep';
import { handleNavigationBack } from '../pages/handleNavigationBack';
import { useLeaving } from '../pages/useLeaving';
import { SurveyButton } from './SurveyButton';
import { useSurveyStep } from './useSurveyStep';

const label = localize('LABEL');

/**
 * Goes out with the answer untranslated, so the same question has one name in the reports; the
 * header is the same sentence after localize.
 */
const question = 'Please list any additional feedback or areas of improvement on our mobile app.';
const header = label('Please list any additional feedback or areas of improvement on our mobile app.');

const FeedbackInput = genericInput({
  textInputProps: {
    multiline: true,
    maxLength: 300,
    minTextInputHeight: 124,
    maxTextInputHeight: 124,
    submitBehavior: 'blurAndSubmit',
    // Browsers know only the older name.
    blurOnSubmit: true,
  },
  defaultLabel: label('Feedback'),
  defaultPlaceholder: label('Type your response here…'),
  // Any text passes, the empty one too: Submit without typing reports the result as ''.
  defaultValidate: () => true,
  defaultErrorMessage: label('An error occurred'),
});

export function NPSFeedback({ navigation, route }: ScreenProps<'ClaimsNPSFeedbackScreen'>) {
  const persistence = useInAppPersistence();
  const [result, setResult] = useState('');
  const answer = useSurveyStep('NPSFeedback', route.params, 'ClaimsNPSThankYouScreen');
  useLeaving(() => handleNavigationBack(navigation));
  // Stands below the hooks, because React needs the same hooks in the same order on every render.
  if (!answer) return null;

  const submit = () => {
    answer({ question, result });
    // Nobody waits for the rating: the answer is already tracked by now, and a rejection ends in
    // ignore instead of going unhandled.
    appRating(false, ReviewTrigger.CLAIMS_FEEDBACK_SUBMITTED, persistence).catch(ignore);
  };
  return (
    <ClaimStep>
      <Title2 accessibilityRole="header">{header}</Title2>
      <FeedbackInput
        value={result}
        onChangeValue={setResult}
        returnKeyType="done"
        onSubmitEditing={Keyboard.dismiss}
        testID="feedback-input"
      />
      <SurveyButton title={localize('BUTTON')('Submit')} testID="submit-btn" onPress={submit} />
    </ClaimStep>
  );
}
