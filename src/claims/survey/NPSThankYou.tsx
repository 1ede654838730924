/*
 * Thanks the user and ends the survey. The Done button and the callback given to useLeaving share
 * one function, so both ways out end at the same place.
 */
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { Body, Title2 } from '@/ui/text/typography';
import { ClaimStep } from '../pages/ClaimStep';
import { useLeaving } from '../pages/useLeaving';
import { SurveyButton } from './SurveyButton';

const label = localize('LABEL');

export function NPSThankYou({ navigation }: ScreenProps<'ClaimsNPSThankYouScreen'>) {
  // Drops every screen above the stack's first one, so the claim and the answered questions don't
  // remain behind it.
  const leave = () => navigation.popToTop();
  useLeaving(leave);
  return (
    <ClaimStep>
      <Title2 accessibilityRole="header">{label('Thank you for your feedback!')}</Title2>
      <Body>
        {label(
          "We appreciate hearing from you and we're doing everything we can to improve your experience.",
        )}
      </Body>
      <SurveyButton title={localize('BUTTON')('Done')} testID="done-btn" onPress={leave} />
    </ClaimStep>
  );
}
