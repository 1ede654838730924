/*
 * Shows steps 4 and 5 with the credit picture and a note, then opens the consent screen. Like the
 * screen before it, it supplies texts and a handler to the shared Presenter and holds no state.
 */
import { ConsentFlow } from '@/config/consentTypes';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { TradeInFlowStepCompletedEvent } from '../../tradeInEvents';
import { CreditPicture } from './CreditPicture';
import { Presenter } from './OnboardingHowToStepsPresenter';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * Numbering goes on from the first screen, which ends at 3, so adding a step there shifts these.
 */
const steps = [
  {
    serialNo: '4',
    title: title('Send your device back\u200b\u200b'),
    description: label('Head into any Ruvalo office or Brelvin store to drop it off within 21 days.'),
  },
  {
    serialNo: '5',
    title: title('Receive your credit\u200b'),
    description: label("Once it's dropped off, you'll receive credit directly to your Brelvin account."),
  },
];

export function OnboardingHowToSteps4To5Screen() {
  const navigation = useAppNavigation();

  // TradeInRegistration is passed along as the follow-up screen, so it isn't opened from here.
  const goOn = () => {
    navigation.navigate('ConsentScreen', {
      consentFlow: ConsentFlow.new,
      method: 'signIn',
      followUpScreen: 'TradeInRegistration',
    });
    analytics.trackEvent(TradeInFlowStepCompletedEvent('Onboarding', 'How to 4 to 5'));
  };

  return (
    <Presenter
      Picture={CreditPicture}
      steps={steps}
      note={label(
        'Note: The online assessment requires a visual test. If you are unable to complete this, please ask a friend.',
      )}
      buttonTitle={localize('BUTTON')('Continue')}
      onPress={goOn}
    />
  );
}
