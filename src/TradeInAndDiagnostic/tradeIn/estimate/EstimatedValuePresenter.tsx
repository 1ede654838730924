/*
 * Shows the estimated value of a device: the optimistic amount large at the top, the pessimistic
 * one within a sentence about damage, then the device's details and the conditions. It keeps no
 * state; loading and submitting are left to the caller.
 */
import type { RouteParams } from '@/config/routes';
import { localize } from '@/localization/localize';
import { Body } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { Bold } from '../../parts/Bold';
import { FlowBody } from '../../parts/FlowBody';
import { Note, StepButton } from '../parts/stepParts';
import { Amount, DeviceDetails, dollars } from '../parts/valueParts';

const label = localize('LABEL');
/**
 * The sentence is put together from two texts with the amount between them. The spaces are written
 * into the strings because JSX drops the line breaks around the amount, and without them the words
 * would touch it.
 */
const couldBe = `${label('If it’s in good working condition. Your device could be')} `;
const ifDamaged = ` ${label("if it's damaged.")}`;

type PresenterProps = RouteParams['EstimatedValueScreen'] & { isLoading: boolean; onSubmit: () => void };

/**
 * What remains of the route's parameters after the value is taken out goes to DeviceDetails, so a
 * new parameter reaches it too.
 */
export const Presenter = ({ estimatedTradeInValue, isLoading, onSubmit, ...device }: PresenterProps) => (
  <FlowBody
    buttons={<StepButton title={localize('BUTTON')('Continue')} isLoading={isLoading} onPress={onSubmit} />}
  >
    <Amount
      lead={label('For your device, you could receive up to:')}
      amount={estimatedTradeInValue.optimistic}
    />
    <Body>
      {couldBe}
      <BoldAmountText>{dollars(estimatedTradeInValue.pessimistic)}</BoldAmountText>
      {ifDamaged}
    </Body>
    <Body>
      {label(
        "We'll determine your final value after the diagnostic tests are completed and you answer a couple of questions about your device.",
      )}
    </Body>
    <DeviceDetails {...device} />
    <Note>
      {label(
        'Maximum value estimated, based on your device being in good working condition, free from damage, unlocked, and no unauthorised repairs.',
      )}
    </Note>
  </FlowBody>
);

const BoldAmountText = styled(Bold, { color: theme.colors.primary });
