/*
 * Asks why the user declines an offer and sends the reason to the service. A successful submission
 * moves the step from asking to declined, which shows a notice, and hiding that notice moves it to
 * leaving while the website and then the start screen open. A failed one leaves the step at
 * asking, so the user can submit again. From declined on, going back is blocked.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import type { OfferRejectReason } from '@/config/gatewayTypes';
import type { ScreenProps } from '@/config/routes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Body } from '@/ui/text/typography';
import { FlowBody } from '../../parts/FlowBody';
import { rejectOffer } from '../offers';
import { Notice } from '../parts/alerts';
import { openPage } from '../parts/openPage';
import { Choice, StepButton } from '../parts/stepParts';
import { useAttempt } from '../parts/useAttempt';
import { endTradeIn, openStart } from '../stages';
import { DeclineReasonSelected } from './declineEvents';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

/**
 * The values are the reasons as the service knows them; the texts are what the user reads.
 */
const declineOfferList: { value: OfferRejectReason; text: string }[] = [
  { value: 'KEEP_DEVICE', text: button('Prefer to keep the device') },
  { value: 'OFFER_TOO_LOW', text: button('Offer lower than expected\u200b') },
  { value: 'OTHER', text: button('Other') },
];

export function DeclineOfferScreen({ route }: ScreenProps<'DeclineOfferScreen'>) {
  // A reason is chosen from the start, so Submit needs no check for an empty choice.
  const [reason, setReason] = useState<OfferRejectReason>('KEEP_DEVICE');
  // Moves forward only. Leaving is a step of its own so that the notice can close while Submit
  // stays disabled and going back stays blocked.
  const [step, setStep] = useState<'asking' | 'declined' | 'leaving'>('asking');
  const { attempt, running, alert } = useAttempt();
  // The screen below would show the declined offer as open.
  usePreventRemove(step !== 'asking', ignore);

  // The order matters: the trade-in ends only after the service has taken the rejection, and the
  // notice appears only after both. If either call rejects, the later lines don't run and the
  // offer still counts as open here. The event is tracked first, so a repeated attempt is tracked
  // again.
  async function submit() {
    analytics.trackEvent(DeclineReasonSelected(reason));
    await rejectOffer(route.params.offerNumber, reason);
    await endTradeIn();
    setStep('declined');
  }

  // Setting the step first hides the notice before the website opens.
  async function leave() {
    setStep('leaving');
    await openPage(whiteLabelConfiguration.websiteBaseUrl);
    await openStart();
  }

  return (
    <FlowBody
      heading={title('Why did you decline the offer?\u200b')}
      buttons={
        <StepButton
          title={button('Submit')}
          disabled={step !== 'asking'}
          isLoading={running !== undefined}
          onPress={() => attempt('decline', submit)}
        />
      }
    >
      <Body>{label('Your answer helps us optimise the trade-in process.')}</Body>
      <Choice
        label={label('Decline Offer reason')}
        options={declineOfferList}
        selected={reason}
        onSelect={setReason}
      />
      <LoadingOverlay visible={running !== undefined} />
      <Notice
        isVisible={step === 'declined'}
        title={title('Your answer has been submitted')}
        body={label('You’ll now be re-directed back to Brelvin.')}
        buttonText={button('Done')}
        onHide={leave}
      />
      {alert}
    </FlowBody>
  );
}
