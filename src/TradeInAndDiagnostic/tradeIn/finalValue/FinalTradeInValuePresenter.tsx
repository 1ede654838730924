/*
 * Draws the final offer: an amount, the device's details, the buttons, and a dialog that asks
 * again before an offer is declined. It keeps no state of its own. Pressing 'Decline Offer' asks
 * the owner to set isConfirming, which shows the Alert, and the answer goes back through
 * onDeclineAnswered.
 */
import type { RouteParams } from '@/config/routes';
import { localize } from '@/localization/localize';
import { Alert } from '@/ui/alerts/Alert';
import { LightBorderedButton } from '@/ui/buttons/PillButtons';
import { FlowBody } from '../../parts/FlowBody';
import { StepButton, stepButtonStyle } from '../parts/stepParts';
import { Amount, DeviceDetails } from '../parts/valueParts';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

type PresenterProps = RouteParams['FinalTradeInValueScreen'] & {
  /** Whether the user is being asked if they really decline. */
  isConfirming: boolean;
  /**
   * Also handed to the Alert as setIsVisible, so the dialog can change the flag itself.
   */
  setConfirming: (isConfirming: boolean) => void;
  onProceed: () => void;
  /**
   * True comes from the secondary button, 'Yes', and false from the primary one, 'No'.
   */
  onDeclineAnswered: (isDeclined: boolean) => void;
  onRecycle: () => void;
};

export function Presenter({
  offerTradeInValue,
  isConfirming,
  setConfirming,
  onProceed,
  onDeclineAnswered,
  onRecycle,
  ...device
}: PresenterProps) {
  // An offer of 0 leaves nothing to accept or decline: the lead drops its 'Great news!', and a
  // single recycle button replaces the pair.
  const hasValue = offerTradeInValue > 0;
  const buttons = hasValue ? (
    <>
      <StepButton title={button('Proceed With Offer')} onPress={onProceed} />
      <LightBorderedButton
        title={button('Decline Offer')}
        style={[stepButtonStyle, { marginTop: 0 }]}
        onPress={() => setConfirming(true)}
      />
    </>
  ) : (
    <StepButton title={button('Recycle Device')} accessibilityRole="link" onPress={onRecycle} />
  );
  return (
    <FlowBody buttons={buttons}>
      <Amount
        lead={hasValue ? label('Great news! Your trade-in value is:') : label('Your trade-in value is:')}
        amount={offerTradeInValue}
      />
      <DeviceDetails {...device} />
      <Alert
        isVisible={isConfirming}
        setIsVisible={setConfirming}
        title={title('Are you sure?')}
        body={title(
          "If you proceed, you'll need to go through the assessment process if you want a new offer. Are you sure you want to proceed?",
        )}
        primaryButtonText={button('No')}
        onPressPrimaryButton={() => onDeclineAnswered(false)}
        secondaryButtonText={button('Yes')}
        onPressSecondaryButton={() => onDeclineAnswered(true)}
      />
    </FlowBody>
  );
}
