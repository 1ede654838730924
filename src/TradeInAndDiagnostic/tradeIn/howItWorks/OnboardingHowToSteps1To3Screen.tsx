/*
 * Shows the first three of five how-to steps and leads to the screen with the last two. The texts
 * live at module level, while the shared Presenter does the layout.
 */
import { useEffect } from 'react';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { TradeInFlowStartedEvent, TradeInFlowStepCompletedEvent } from '../../tradeInEvents';
import { AssessmentPicture } from './AssessmentPicture';
import { Presenter } from './OnboardingHowToStepsPresenter';

const title = localize('TITLE');
const label = localize('LABEL');

const steps = [
  {
    serialNo: '1',
    title: title('Get an estimate\u200b'),
    description: label(
      'We’ll guide you to find your device’s make and model. From here, you’ll get an instant estimate on it’s trade-in value.',
    ),
  },
  {
    serialNo: '2',
    title: title('Complete online assessment\u200b'),
    description: label(
      "We'll guide you through some diagnostic tests and ask about your device's condition.",
    ),
  },
  {
    serialNo: '3',
    title: title('Reset your device\u200b'),
    description: label('Factory reset your device and remove any locks.\u200b'),
  },
];

export function OnboardingHowToSteps1To3Screen() {
  const navigation = useAppNavigation();
  // The empty list sends the start event once per mount. The arrow hands trackEvent's result to
  // React as the effect's cleanup, so that result must be a function or undefined.
  useEffect(() => analytics.trackEvent(TradeInFlowStartedEvent('Onboarding')), []);

  const goOn = () => {
    navigation.navigate('OnboardingHowToSteps4To5Screen');
    analytics.trackEvent(TradeInFlowStepCompletedEvent('Onboarding', 'How to 1 to 3'));
  };

  return (
    <Presenter
      Picture={AssessmentPicture}
      steps={steps}
      buttonTitle={localize('BUTTON')('Next')}
      onPress={goOn}
    />
  );
}
